namespace Veltrane.Model;

public sealed partial class ZVMGameTeamData
{
    public void Init() => throw new NotImplementedException();

    /// <summary>The main ship, deck, assist, event and summoned units; environment units are not searched.</summary>
    public ZVMUnitData? GetUnitDataByUnitUID(long unitUID)
    {
        if (m_MainShip?.m_UnitUID == unitUID)
            return m_MainShip;
        return unitUID <= 0
            ? null
            : Find(m_listUnitData) ?? Find(m_listAssistUnitData) ?? Find(m_listEvevtUnitData)
                ?? m_listDynamicRespawnUnitData.Find(summon => summon.m_ZVMUnitData.m_UnitUID == unitUID)?.m_ZVMUnitData;

        ZVMUnitData? Find(List<ZVMUnitData> units) => units.Find(unit => unit.m_UnitUID == unitUID);
    }

    public ZVMUnitData? GetMainShipDataByUnitUID(long unitUID) => throw new NotImplementedException();

    public ZVMUnitData? GetLeaderUnitData() => m_LeaderUnitUID <= 0 ? null : GetUnitDataByUnitUID(m_LeaderUnitUID);

    public int GetLeaderLV() => throw new NotImplementedException();

    public ZVMUnitData? GetFirstUnitData() => throw new NotImplementedException();

    public ZVMUnitData? GetAssistUnitDataByIndex(int index) => throw new NotImplementedException();

    public bool IsFullDeck() => throw new NotImplementedException();

    public bool IsAssistUnit(long unitUID) => m_listAssistUnitData.Exists(unit => unit.m_UnitUID == unitUID);

    public ZVMTacticalCommandData? GetTacticalCommandDataByID(int TCID) => throw new NotImplementedException();

    public ZVMTacticalCommandData? GetTC_Combo() => throw new NotImplementedException();

    public void SetInfo(PvpState pvpData, ZVMGuildSimpleData guildSimpleData) => throw new NotImplementedException();
}
