/*
 * Draws one socket row in one of three states: locked, ready to open, or opened with its stat.
 * Init sets the symbols once, and afterwards Lock or Unlocked is called at each redraw; both set
 * all three state objects, so they may follow each other in any order.
 */
namespace Veltrane.Client;

/// <summary>One socket of a relic.</summary>
public sealed class ZVCUIForgeHiddenOptionSlot : Component
{
    public Label m_lbStatDesc = null!;
    public SceneObject m_objLock = null!;
    public SceneObject m_objOpenEnable = null!;
    public SceneObject m_objOpened = null!;
    public SceneObject m_objUnlockFx = null!;
    public List<SceneObject> m_objSocketSimbol = [];

    /// <summary>The first socket has one symbol, the second two.</summary>
    public void Init(int socketIndex)
    {
        foreach (var (i, symbol) in m_objSocketSimbol.Index())
        {
            symbol.SetActive(i <= socketIndex);
        }
    }

    public void Lock(int requiredEnchantLevel, bool openEnable)
    {
        // Covers both closed states: either the socket can be opened now, or the text names the
        // enchant level still missing.
        m_objLock.SetActive(!openEnable);
        m_objOpenEnable.SetActive(openEnable);
        m_objOpened.Hide();
        m_lbStatDesc.Color = openEnable ? Palette.Good : Palette.Muted;
        m_lbStatDesc.Text = openEnable
            ? ZVCUtilString.GET_STRING_EQUIP_POTENTIAL_OPEN_ENABLE
            : string.Format(ZVCUtilString.GET_STRING_EQUIP_POTENTIAL_REQUIRED_ENCHANT_LV, requiredEnchantLevel);
    }

    /// <summary>Only the first socket names the stat.</summary>
    public void Unlocked(int socketIndex, ZVM_STAT_TYPE statType, float statValue, float statFactor)
    {
        m_objLock.Hide();
        m_objOpenEnable.Hide();
        m_objOpened.Show();
        var isNegative = statValue < 0 || statFactor < 0;
        // Where the name itself turns round for a negative stat, the minus is removed from the
        // number: -5 is written as 5 beside the reversed name, so the sense is not negated twice.
        var sign = isNegative && ZVCUtilString.IsNameReversedIfNegative(statType) ? -1 : 1;
        var amount = ZVCUtil.GetPotentialSocketStatText(ZVMUnitStatManager.IsPercentStat(statType), sign * statValue, sign * statFactor);
        m_lbStatDesc.Color = Palette.Text;
        m_lbStatDesc.Text = socketIndex == 0 ? $"{ZVCUtilString.GetStatShortName(statType, isNegative)} {amount}" : amount;
    }
}
