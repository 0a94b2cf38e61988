TRIM_INTERVAL_TEMPLET = {}

for period = 1, Seasons(14) do
    TRIM_INTERVAL_TEMPLET[period] = {
        INDEX = period, m_DateStrID = "INTERVAL_TRIM_" .. period, WeeklyEnterLimit = 5, ResultResetLimit = 3,
        TrimSlotID_1 = 1, TrimSlotID_2 = 2, TrimSlotID_3 = 3,
        RestoreLimitCount = 3, RestoreLimitReqItemID = 101,
        RestoreLimitReqItemCount_1 = 50, RestoreLimitReqItemCount_2 = 100, RestoreLimitReqItemCount_3 = 200,
    }
end
