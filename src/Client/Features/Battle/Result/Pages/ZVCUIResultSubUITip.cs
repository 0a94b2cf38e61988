using System.Collections;
using static Veltrane.Client.ZVCUIResult;

namespace Veltrane.Client;

/// <summary>Advice after a battle that was not won: what decided it, if that can be told, and then what always helps.</summary>
public sealed class ZVCUIResultSubUITip : ResultScorePage
{
    const int MostRows = 3;

    public ResultAdvice m_Cards = null!;
    public ResultAdvice m_Boss = null!;
    public ResultAdvice m_Killer = null!;
    public ResultAdvice m_Level = null!;
    public ResultAdvice m_Ship = null!;
    public ResultAdvice m_Heal = null!;

    /// <summary>Of the plate without rows, and between two of them.</summary>
    public float m_fFrameHeight = 86;
    public float m_fRowGap = 10;

    /// <summary>Advice that holds for every battle.</summary>
    public List<ResultAdvice> m_lstGeneral = [];

    /// <summary>It stays until the player has read it.</summary>
    public void SetData(BATTLE_RESULT_TYPE resultType, ZVCUIBattleStatistics.BattleData? battle = null)
    {
        ProcessRequired = m_bIgnoreAutoClose = resultType != BATTLE_RESULT_TYPE.BRT_WIN;
        if (!ProcessRequired)
        {
            return;
        }

        var causes = battle is null ? default : DefeatCauses.Of(battle);
        m_Cards.Object.SetActive(causes.IsIdle);
        m_Cards.Show(
            causes.Cards == 0
                ? ZVCStringTable.GetString("SI_RESULT_TIP_NOBODY")
                : ZVCStringTable.GetString("SI_RESULT_TIP_CARDS", causes.Cards, causes.Seconds),
            ZVCStringTable.GetString("SI_RESULT_TIP_CARDS_TEXT")
        );
        ShowBoss(causes, battle?.dungeon);
        m_Killer.Object.SetActive(causes is { Killer: not null, Cards: > 0 } && !m_Boss.Object.ActiveSelf);
        if (causes.Killer is { } killer)
        {
            m_Killer.Show(
                ZVCStringTable.GetString("SI_RESULT_TIP_KILLER", killer.GetUnitName(), (int)MathF.Round(causes.KillerShare * 100)),
                causes.Remedy is { } remedy && IsEmployed(remedy)
                    ? ZVCStringTable.GetString(
                        "SI_RESULT_TIP_KILLER_ROLE",
                        ZVCUtilString.GetRoleText(remedy),
                        ZVCUtilString.GetRoleText(killer.m_ZVM_UNIT_ROLE_TYPE)
                    )
                    : ZVCStringTable.GetString(killer.m_bAirUnit ? "SI_RESULT_TIP_KILLER_FLIES" : "SI_RESULT_TIP_KILLER_TEXT")
            );
        }

        m_Level.Object.SetActive(causes.IsOutgrown);
        m_Level.Show(
            ZVCStringTable.GetString("SI_RESULT_TIP_LEVEL", causes.TheirLevel, causes.OurLevel),
            ZVCStringTable.GetString("SI_RESULT_TIP_TRAIN_TEXT")
        );
        m_Ship.Object.SetActive(causes.IsShipNeglected);
        m_Ship.Show(
            ZVCStringTable.GetString("SI_RESULT_TIP_SHIP", causes.ShipLevel, causes.OurLevel),
            ZVCStringTable.GetString("SI_RESULT_TIP_SHIP_TEXT")
        );

        ResultAdvice[] particular = [m_Cards, m_Boss, m_Killer, m_Level, m_Ship];
        var told = particular.Count(static row => row.Object.ActiveSelf);
        m_Heal.Object.SetActive(causes is { IsUnhealed: true, IsIdle: false } && told < MostRows);
        told += m_Heal.Object.ActiveSelf ? 1 : 0;
        for (var i = 0; i < m_lstGeneral.Count; i++)
        {
            // The first general tip, to level up, would repeat the rows about levels. Only the last one helps who has hardly played.
            var isSaid = causes.IsIdle ? i < m_lstGeneral.Count - 1 : i == 0 && (causes.IsOutgrown || causes.IsShipNeglected);
            m_lstGeneral[i].Object.SetActive(!isSaid && told < MostRows);
            told += m_lstGeneral[i].Object.ActiveSelf ? 1 : 0;
        }

        var rows = particular.Append(m_Heal).Concat(m_lstGeneral).Where(static row => row.Object.ActiveSelf);
        Object.SizeDelta = Object.SizeDelta with { Y = m_fFrameHeight + rows.Sum(row => row.Object.SizeDelta.Y + m_fRowGap) };
    }

    static bool IsEmployed(ZVM_UNIT_ROLE_TYPE role) =>
        ZVCScenManager
            .CurrentUserData()
            ?.m_ArmyData.m_dicMyUnit.Values.Any(unit => ZVMUnitManager.GetUnitTempletBase(unit)?.m_ZVM_UNIT_ROLE_TYPE == role) == true;

    /// <summary>
    /// What only this battle asks for, or one foe, where there is a text: the one who did the most harm, or else the boss. It may tell how many
    /// have fallen, and how much he has healed.
    /// </summary>
    void ShowBoss(in DefeatCauses causes, ZVMDungeonTempletBase? dungeon)
    {
        (string? Advice, int Healed)[] known =
        [
            (
                AdviceOn(dungeon?.m_DungeonTempletFileName.Replace("LUA_", "", StringComparison.Ordinal), causes.BossHealed),
                causes.BossHealed
            ),
            (AdviceOn(causes.Killer?.m_UnitStrID, causes.KillerHealed), causes.KillerHealed),
            (AdviceOn(causes.Boss?.m_UnitStrID, causes.BossHealed), causes.BossHealed),
        ];
        var (advice, healed) = Array.Find(known, static one => one.Advice is not null);
        m_Boss.Object.SetActive(advice is not null && causes.Cards > 0);
        if (advice is not null)
        {
            m_Boss.Show(ZVCStringTable.GetString(advice, causes.Fallen, $"{healed:N0}"), ZVCStringTable.GetString(advice + "_TEXT"));
        }
    }

    /// <summary>Some have a text only for the case that they have healed.</summary>
    static string? AdviceOn(string? name, int healed) =>
        Array.Find([$"SI_RESULT_TIP_{name}", healed > 0 ? $"SI_RESULT_TIP_HEALED_{name}" : ""], ZVCStringTable.CheckExistString);

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        yield return ZVCRepeatOperaion.TellEnd(byDefeat: true);
        yield return base.InnerProcess(bAutoSkip);
    }
}
