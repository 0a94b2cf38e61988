namespace Veltrane.Model;

/// <summary>What one enchant level of a tier needs to reach the next.</summary>
public sealed class ZVMEquipEnchantExpTemplet
{
    public int m_EquipTier;
    public int m_EquipEnchantLevel;
    public int m_ReqLevelupExp_N;
    public int m_ReqLevelupExp_R;
    public int m_ReqLevelupExp_SR;
    public int m_ReqLevelupExp_SSR;

    /// <summary>Times the experience that a piece at this level gives as material.</summary>
    public float m_ReqEnchantFeedEXPBonusRate;

    public (int Tier, int Level) Key => (m_EquipTier, m_EquipEnchantLevel);

    public static ZVMEquipEnchantExpTemplet LoadFromLUA(ZVMLua lua) =>
        new()
        {
            m_EquipTier = lua.GetInt32("m_EquipTier", 0),
            m_EquipEnchantLevel = lua.GetInt32("m_EquipEnchantLevel", 0),
            m_ReqLevelupExp_N = lua.GetInt32("m_ReqLevelupEXP_N", 0),
            m_ReqLevelupExp_R = lua.GetInt32("m_ReqLevelupEXP_R", 0),
            m_ReqLevelupExp_SR = lua.GetInt32("m_ReqLevelupEXP_SR", 0),
            m_ReqLevelupExp_SSR = lua.GetInt32("m_ReqLevelupEXP_SSR", 0),
            m_ReqEnchantFeedEXPBonusRate = lua.GetFloat("m_ReqEnchantFeedEXPBonusRate", 0),
        };

    /// <summary>-1 for a grade that there is not.</summary>
    public int GetRequiredExp(ZVM_ITEM_GRADE grade) =>
        grade switch
        {
            ZVM_ITEM_GRADE.NIG_N => m_ReqLevelupExp_N,
            ZVM_ITEM_GRADE.NIG_R => m_ReqLevelupExp_R,
            ZVM_ITEM_GRADE.NIG_SR => m_ReqLevelupExp_SR,
            ZVM_ITEM_GRADE.NIG_SSR => m_ReqLevelupExp_SSR,
            _ => -1,
        };
}
