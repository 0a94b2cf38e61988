namespace Veltrane.Model;

/// <summary>Something happened that missions of this condition count.</summary>
public readonly record struct MissionUpdateData(ZVM_MISSION_COND missionCond, long value1, long value2 = 0, long value3 = 0);
