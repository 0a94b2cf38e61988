namespace Veltrane.Model;

public static partial class ZVMEpisodeMgr
{
    /// <summary>Side-story stages by the unit that they belong to.</summary>
    static readonly Dictionary<int, List<ZVMStageTemplet>> VeltraneCaseTemplets = [];

    public static List<ZVMStageTemplet>? GetVeltraneCaseTemplets(int unitID) => VeltraneCaseTemplets.GetValueOrDefault(unitID);

    public static List<ZVMStageTemplet> GetAllVeltraneCaseTemplets() => [.. VeltraneCaseTemplets.Values.SelectMany(stages => stages)];
}
