namespace Veltrane.Model;

/// <summary>A buff to be given at the end of the frame's buff step.</summary>
public readonly record struct ZVMBuffCreateData(
    string m_buffID,
    byte m_buffStatLevel,
    byte m_buffTimeLevel,
    short m_masterGameUnitUID,
    bool m_bUseMasterStat,
    bool m_bRangeSon,
    bool m_stateEndRemove,
    byte m_overlapCount
);
