import { checkRequestData } from './requestSchemas';

export const loadRequestCheck = async () => checkRequestData;
