using System.Globalization;
using static Veltrane.Client.ZVCUtilString;
using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Client.Tests;

public sealed class GameTextTests : IDisposable
{
    readonly CultureInfo cultureBefore = CultureInfo.CurrentCulture;
    readonly ShellStage stage = new();

    public GameTextTests() => CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");

    public void Dispose()
    {
        CultureInfo.CurrentCulture = cultureBefore;
        stage.Dispose();
    }

    [Fact]
    public void Stats_are_written_with_sign_and_scale()
    {
        const ZVM_STAT_TYPE reversed = NST_HIT;
        ZVMTempletContainer<ZVCStatInfoTemplet>.Find(static row => row.StatType == reversed)!.Stat_Negative_Name = "SI_STAT_EVADE";
        var opposite = GetStatShortName(reversed, bNegative: true);
        var healing = new ZVMEquipRandomStatTemplet
        {
            m_StatType = NST_HEAL_RATE,
            m_MinStatValue = 0.0345f,
            m_MaxStatValue = 0.05f,
        };
        (string Expected, string Actual)[] cases =
        [
            ("Attack +2.50", GetBuffStatValueShortString(NST_ATK, 250)),
            ("Attack +2", GetBuffStatValueShortString(NST_ATK, 200)),
            ("Attack -0.05", GetBuffStatValueShortString(NST_ATK, -5)),
            ("Attack +1.0050", GetBuffStatValueShortString(NST_ATK, 10_050, TTRate: true)),
            ($"{opposite} +2.50", GetBuffStatValueShortString(reversed, -250)),
            ("Attack +15%", GetBuffStatFactorShortString(NST_ATK, 15)),
            ("Attack -0.50%", GetBuffStatFactorShortString(NST_ATK, -50, TTRate: true)),
            ("Attack ", GetStatShortString(NST_ATK, 0f, 0.4f)),
            ("Attack -12.5%", GetStatShortString(NST_ATK, -0.125f, 7f)),
            ($"{opposite} 5.0%~10.0%", GetStatShortNameForInvenEquip(reversed, -0.1f, -0.05f, bPercent: true)),
            ("Attack 3~12.5", GetStatShortNameForInvenEquip(NST_ATK, 3, 12.5f, bPercent: false)),
            ("3.4%~5.0%", ZVCPopupEquipOptionList.Describe(healing).Range),
            ("", GetShipModuleStatValue(NST_ATK, -3, 0)),
            (
                "[Soldier] [Ranger, Tower] Attack 12.3%",
                GetSlotOptionString(
                    new()
                    {
                        targetStyleType = [ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER],
                        targetRoleType = [ZVM_UNIT_ROLE_TYPE.NURT_RANGER, ZVM_UNIT_ROLE_TYPE.NURT_TOWER],
                        statType = NST_ATK,
                        statFactor = 0.1234f,
                    }
                )
            ),
        ];

        Assert.All(cases, static one => Assert.Equal(one.Expected, one.Actual));
    }

    [Fact]
    public void Every_key_that_is_put_together_from_a_members_name_has_a_text()
    {
        string[] texts =
        [
            .. Enum.GetValues<ZVM_UNIT_STYLE_TYPE>()
                .Select(static style => GetUnitStyleName(style) + GetUnitStyleEngName(style) + GetUnitStyleDesc(style)),
            .. Enum.GetValues<ZVM_UNIT_ROLE_TYPE>().Select(static role => GetRoleText(role) + GetRoleText(role, bAwaken: true)),
            .. Enum.GetValues<ZVM_FIND_TARGET_TYPE>().Select(GetAtkTypeText),
            .. Enum.GetValues<ZVM_UNIT_GRADE>().Select(GetGradeString),
            .. Enum.GetValues<ZVM_SKILL_TYPE>().Select(GetSkillTypeName),
            DescribeArtifacts(Enum.GetValues<ZVM_DIVE_ARTIFACT_CATEGORY>().Select(static category => (category, 1, ""))),
        ];

        Assert.All(texts, static text => Assert.DoesNotContain("SI_", text), throwIfEmpty: true);
    }

    [Fact]
    public void Texts_of_several_pieces_are_put_together_and_taken_apart()
    {
        ZVMBuffTemplet[] buffs = [new() { m_fLifeTime = 3 }, new() { m_fLifeTime = 8 }];

        Assert.Equal("3 s, 8 s", ApplyBuffValueToString("{time} s, ##{time} s##more", buffs, 1, 1));
        Assert.Equal(
            ("first", "usual", "one"),
            (GetShopDescriptionText("usual|first", true), GetShopDescriptionText("usual|first", false), GetShopDescriptionText("one", true))
        );
        Assert.Equal(
            "COUNTER <color=#EC2200>CORRUPTED</color>",
            GetUnitStyleMarkString(new() { m_ZVM_UNIT_STYLE_TYPE_SUB = ZVM_UNIT_STYLE_TYPE.NUST_CORRUPTED })
        );
        Assert.Equal(
            "Soldiers\n·three\n·seven\n\nAll units\n·one\n",
            DescribeArtifacts([
                (ZVM_DIVE_ARTIFACT_CATEGORY.NDAC_SOLDIER, 7, "seven"),
                (ZVM_DIVE_ARTIFACT_CATEGORY.NDAC_ALL, 1, "one"),
                (ZVM_DIVE_ARTIFACT_CATEGORY.NDAC_SOLDIER, 3, "three"),
            ])
        );
    }
}
