/*
 * Turns a deck into counts per unit role and per kind of target, coloured by how far each falls
 * short. SetData collects the unit templates, passes them to ShowRoles and ShowTargets, and then
 * reports through the callback given to Init. The roles alone decide that report; a shortage
 * against ground or air shows in colour only.
 */
using static Veltrane.Model.ZVM_FIND_TARGET_TYPE;
using static Veltrane.Model.ZVM_UNIT_ROLE_TYPE;

namespace Veltrane.Client;

/// <summary>Counts a deck's units by role and by what they can hit, and marks what it has too few of.</summary>
public sealed class ZVCDeckViewGuide : Component
{
    const string TEXT_COLOR_NORMAL = "#FFFFFF";
    const string TEXT_COLOR_WARNING = "#FF2626";
    const string TEXT_COLOR_WARNING2 = "#FF7979";
    const int EnoughOfMainRole = 2;
    const int EnoughAgainstTarget = 3;

    Action<bool>? dOnWarning;

    public Label m_txtStriker = null!;
    public Label m_txtRanger = null!;
    public Label m_txtSniper = null!;
    public Label m_txtDefender = null!;
    public Label m_txtSupporter = null!;
    public Label m_txtTower = null!;
    public Label m_txtSiege = null!;
    public Label m_txtGround = null!;
    public Label m_txtAir = null!;
    public Label m_txtAll = null!;

    public bool IsOpen => Object.ActiveSelf;

    /// <param name="onWarning">Is told with each deck whether it is short of a main role.</param>
    public void Init(Action<bool>? onWarning) => dOnWarning = onWarning;

    public void Active(bool bSet) => Object.SetActive(bSet);

    public void SetData(ZVMArmyData armyData, ZVMDeckIndex deckIndex)
    {
        // An unknown deck leaves the old counts standing and tells the callback nothing.
        if (armyData.GetDeckData(deckIndex) is not { } deck)
        {
            return;
        }

        // OfType drops nulls, so a slot without a unit template counts in no row.
        var kinds = deck
            .m_listDeckUnitUID.Select(uid => ZVMUnitManager.GetUnitTempletBase(armyData.GetUnitFromUID(uid)))
            .OfType<ZVMUnitTempletBase>()
            .ToList();
        var isShort = ShowRoles(kinds);
        ShowTargets(kinds.ConvertAll(static kind => kind.ShownTargetType));
        dOnWarning?.Invoke(isShort);
    }

    /// <summary>
    /// The count shown and the count judged may differ, see ShowTargets. With enough at 2, a judged
    /// 2 is normal, 1 gets the paler red and 0 the strong one; with enough at 0 even none is
    /// normal.
    /// </summary>
    static void Show(Label label, int count, int judged, int enough)
    {
        var color =
            judged >= enough ? TEXT_COLOR_NORMAL
            : judged == 0 ? TEXT_COLOR_WARNING
            : TEXT_COLOR_WARNING2;
        (label.Text, label.Color) = ($"{count}", ZVCUtil.GetColor(color));
    }

    bool ShowRoles(List<ZVMUnitTempletBase> kinds)
    {
        (Label Label, ZVM_UNIT_ROLE_TYPE Role, int Enough)[] rows =
        [
            (m_txtStriker, NURT_STRIKER, EnoughOfMainRole),
            (m_txtRanger, NURT_RANGER, EnoughOfMainRole),
            (m_txtSniper, NURT_SNIPER, EnoughOfMainRole),
            (m_txtDefender, NURT_DEFENDER, EnoughOfMainRole),
            (m_txtSupporter, NURT_SUPPORTER, 0),
            (m_txtTower, NURT_TOWER, 0),
            (m_txtSiege, NURT_SIEGE, 0),
        ];
        var isShort = false;
        foreach (var (label, role, enough) in rows)
        {
            var count = kinds.Count(kind => kind.m_ZVM_UNIT_ROLE_TYPE == role);
            Show(label, count, count, enough);
            // One short row is enough to set this, and a row that requires 0 can't, since a count
            // is never below 0.
            isShort |= count < enough;
        }

        return isShort;
    }

    void ShowTargets(List<ZVM_FIND_TARGET_TYPE> targets)
    {
        // Units that hit both kinds are counted apart, as they help against either.
        var both = targets.Count(static target =>
            target is NFTT_NEAR_ENEMY or NFTT_NEAR_ENEMY_AIR_FIRST or NFTT_FAR_ENEMY or NFTT_FAR_ENEMY_BOSS_LAST
        );
        var air = targets.Count(static target => target is NFTT_NEAR_ENEMY_AIR or NFTT_FAR_ENEMY_AIR or NFTT_FAR_ENEMY_AIR_BOSS_LAST);
        var ground = targets.Count(static target =>
            target
                is NFTT_NEAR_ENEMY_LAND
                    or NFTT_NEAR_ENEMY_LAND_RANGER_SUPPORTER_SNIPER_FIRST
                    or NFTT_FAR_ENEMY_LAND
                    or NFTT_FAR_ENEMY_LAND_BOSS_LAST
        );
        Show(m_txtGround, ground, ground + both, EnoughAgainstTarget);
        Show(m_txtAir, air, air + both, EnoughAgainstTarget);
        // Judged by the weaker of the two sides. With ground 1, air 2 and both 1, the labels read
        // 1, 2 and 1, while the judged values are 2, 3 and 2: ground and all turn paler red, air
        // is normal.
        Show(m_txtAll, both, Math.Min(ground, air) + both, EnoughAgainstTarget);
    }
}
