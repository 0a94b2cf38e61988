/*
 * Checks the words and numbers shown over units in battle: damage and healing, supply changes, and
 * the description of a buff. Shown puts a hit through the same three questions as the display
 * would: what to write, whether to show it, and in which animation. It joins the last two into one
 * string, so a test can compare style and text together.
 */
using static Veltrane.Model.ZVM_DAMAGE_RESULT_TYPE;

namespace Veltrane.Client.Tests;

public sealed class UnitTextTests : IDisposable
{
    readonly ShellStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Losses on our own side carry a minus sign and healing a plus. The limited option hides plain
    /// damage, strips the number from misses and criticals but keeps their style, and leaves
    /// healing readable; switched off, even healing disappears.
    /// </summary>
    [Fact]
    public void Numbers_read_as_the_option_and_the_kind_of_hit_ask()
    {
        const GameOptionDamageNumber All = GameOptionDamageNumber.On;
        const GameOptionDamageNumber Few = GameOptionDamageNumber.Limited;
        Assert.Equal("BASE:1,284", Shown(NDRT_NORMAL, All));
        Assert.Equal("CRITICAL:−1,284", Shown(NDRT_CRITICAL, All, isOurs: true));
        Assert.Equal("SMALL_PROTECT:1,284", Shown(NDRT_PROTECT, All, isGrazed: true));
        Assert.Equal("SMALL:Miss 1,284", Shown(NDRT_MISS, All));
        Assert.Equal("SMALL:Miss", Shown(NDRT_MISS, Few));
        Assert.Equal("CRITICAL:", Shown(NDRT_CRITICAL, Few));
        Assert.Equal("BASE:+1,284", Shown(NDRT_HEAL, Few, isOurs: true));
        Assert.Null(Shown(NDRT_NORMAL, Few));
        Assert.Null(Shown(NDRT_NO_MARK, All));
        Assert.Null(Shown(NDRT_HEAL, GameOptionDamageNumber.Off));
    }

    [Fact]
    public void Supply_marks_count_both_ways() =>
        Assert.Equal(
            "+ +1 +2 +3 +4 +5 + +5 +4 +3 +2 +1 - -1 -2 -3 -4 -5 +",
            string.Join(
                ' ',
                Enumerable
                    .Range(2, 7)
                    .Concat(Enumerable.Range(12, 12))
                    .Select(static mark => BattleNumbers.CostTextOf((ZVM_UNIT_EVENT_MARK)mark))
            )
        );

    /// <summary>
    /// At level 3 two steps are added to each base. Healing: 0.1 + 2 × 0.05 = 20%, with stacks left
    /// out. Attack: (1000 + 2 × 25) × 3 stacks = 3150, written as 31.50%. Defence grows per level
    /// but is given no base factor, and is not mentioned.
    /// </summary>
    [Fact]
    public void A_buff_tells_what_its_level_and_stacks_make_of_it()
    {
        var buff = new ZVMBuffTemplet
        {
            m_ImmuneStatus = [ZVM_UNIT_STATUS_EFFECT.NUSE_STUN],
            m_fHealFeedback = 0.1f,
            m_fHealFeedbackPerLevel = 0.05f,
            m_StatType1 = ZVM_STAT_TYPE.NST_ATK,
            m_StatFactor1 = 1000,
            m_StatAddPerLevel1 = 25,
            m_StatType2 = ZVM_STAT_TYPE.NST_DEF,
            m_StatAddPerLevel2 = 5,
        };
        var attack = ZVCUtilString.GetStatShortName(ZVM_STAT_TYPE.NST_ATK);
        Assert.Equal(
            $"Immune: Stun, Healing hurts 20%, {attack} +31.50%",
            BuffDescription.Of(buff, new ZVMBuffSyncData { m_BuffStatLevel = 3, m_OverlapCount = 3 })
        );
    }

    static string? Shown(ZVM_DAMAGE_RESULT_TYPE result, GameOptionDamageNumber option, bool isOurs = false, bool isGrazed = false)
    {
        var (hit, label) = (ZVMDamageData.Make(1, isGrazed, 1284, result), new SceneObject().AddComponent<Label>());
        BattleNumbers.Write(label, hit, option, isOurs);
        // The text is written in any case; null stands for a hit the option keeps off the screen.
        return BattleNumbers.IsShown(hit, option) ? $"{BattleNumbers.AnimOf(hit, isScratch: false)}:{label.Text}" : null;
    }
}
