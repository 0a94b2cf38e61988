namespace Veltrane.Model;

public sealed partial class ZVMGameTeamData
{
    public void Init() => throw new NotImplementedException();

    /// <summary>The main ship, deck, assist, event and summoned units; environment units are not searched.</summary>
    public ZVMUnitData? GetUnitDataByUnitUID(long unitUID) => throw new NotImplementedException();

    public ZVMUnitData? GetMainShipDataByUnitUID(long unitUID) => throw new NotImplementedException();

    public ZVMUnitData? GetLeaderUnitData() => throw new NotImplementedException();

    public int GetLeaderLV() => throw new NotImplementedException();

    public ZVMUnitData? GetFirstUnitData() => throw new NotImplementedException();

    public ZVMUnitData? GetAssistUnitDataByIndex(int index) => throw new NotImplementedException();

    public bool IsFullDeck() => throw new NotImplementedException();

    public bool IsAssistUnit(long unitUID) => throw new NotImplementedException();

    public ZVMTacticalCommandData? GetTacticalCommandDataByID(int TCID) => throw new NotImplementedException();

    public ZVMTacticalCommandData? GetTC_Combo() => throw new NotImplementedException();

    public void SetInfo(PvpState pvpData, ZVMGuildSimpleData guildSimpleData) => throw new NotImplementedException();
}
