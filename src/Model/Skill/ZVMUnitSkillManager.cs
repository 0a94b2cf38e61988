namespace Veltrane.Model;

public static partial class ZVMUnitSkillManager
{
    static readonly Dictionary<int, ZVMUnitSkillTempletContainer> m_dicSkillTempletContainer = [];
    static readonly Dictionary<string, ZVMUnitSkillTempletContainer> m_dicSkillTempletContainerByStrID = [];

    public static void Add(ZVMUnitSkillTemplet templet)
    {
        if (!m_dicSkillTempletContainer.TryGetValue(templet.m_ID, out var container))
        {
            container = new(templet.m_ID, templet.m_strID);
            m_dicSkillTempletContainer.Add(templet.m_ID, container);
            m_dicSkillTempletContainerByStrID[templet.m_strID] = container;
        }

        container.AddSkillTemplet(templet);
    }

    public static void Drop()
    {
        m_dicSkillTempletContainer.Clear();
        m_dicSkillTempletContainerByStrID.Clear();
    }

    public static ZVMUnitSkillTempletContainer? GetSkillTempletContainer(int skillID) =>
        m_dicSkillTempletContainer.GetValueOrDefault(skillID);

    public static ZVMUnitSkillTempletContainer? GetSkillTempletContainer(string skillStrID) =>
        m_dicSkillTempletContainerByStrID.GetValueOrDefault(skillStrID);

    public static ZVMUnitSkillTemplet? GetSkillTemplet(int ID, int level) => GetSkillTempletContainer(ID)?.GetSkillTemplet(level);

    public static ZVMUnitSkillTemplet? GetSkillTemplet(string strID, int level) => GetSkillTempletContainer(strID)?.GetSkillTemplet(level);

    public static string GetSkillStrID(int ID)
    {
        if (GetSkillTempletContainer(ID) is { } container)
            return container.SkillStrID;

        Log.Error($"Skill Templet for ID {ID} Not Found");
        return "";
    }

    /// <summary>-1 for an unknown skill.</summary>
    public static int GetSkillID(string strID) => GetSkillTempletContainer(strID)?.SkillID ?? -1;

    public static int GetMaxSkillLevel(string skillStrID) => GetSkillTempletContainer(skillStrID)?.dicTemplets.Count ?? 0;

    /// <summary>The highest level that a limit break allows.</summary>
    public static int GetMaxSkillLevelFromLimitBreakLevel(int skillID, int LBLevel)
    {
        if (GetSkillTempletContainer(skillID) is not { } container)
            return 0;

        var firstLocked = container.dicTemplets.Values.FirstOrDefault(level => level.m_UnlockReqUpgrade == LBLevel + 1);
        return firstLocked is null ? container.dicTemplets.Count : firstLocked.m_Level - 1;
    }

    public static int GetUnlockReqUpgradeFromSkillId(int skillId) => GetSkillTemplet(skillId, 1)?.m_UnlockReqUpgrade ?? 0;

    public static bool IsLockedSkill(int skillId, int unitLimitBreakLevel) => unitLimitBreakLevel < GetUnlockReqUpgradeFromSkillId(skillId);
}
