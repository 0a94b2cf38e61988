/*
 * Turns grades, stars, skill types and bonuses into colours and star counts, and applies stars and
 * glow to scene objects. Three grade enums share the palette in GradeColors: their numbers are
 * used as its index through GradeColor. The other star methods work out two numbers and hand them
 * to the SetStarRank that takes a rank and a maximum, the only place that switches stars on and
 * off. Values without an entry fall back to a neutral result, mostly white or one star.
 */
using System.Globalization;

namespace Veltrane.Client;

/// <remarks>What rarity looks like.</remarks>
public static partial class ZVCUtil
{
    /// <summary>
    /// Ships use this in place of their templet's m_StarGradeMax.
    /// </summary>
    const int ShipMaxStars = 6;

    /// <summary>How many of a unit's stars come with upgrades; they are the last ones.</summary>
    const int StarsByUpgrade = 3;

    /// <summary>
    /// The index is the number of the grade, so the order here must follow the enums. A fifth grade
    /// is white until a colour is added.
    /// </summary>
    static readonly Color[] GradeColors = [Rgb(0xABABAB), Rgb(0x0090FF), Rgb(0xC000FF), Rgb(0xFFC001)];
    static readonly Color BonusColor = Rgb(0x4EC2F3);
    static readonly Color Red = new(1, 0, 0);

    /// <summary>
    /// N and R share the one star of the default arm.
    /// </summary>
    public static int GetStarCntByUnitGrade(ZVMUnitTempletBase templetBase) =>
        templetBase.m_ZVM_UNIT_GRADE switch
        {
            ZVM_UNIT_GRADE.NUG_SR => 2,
            ZVM_UNIT_GRADE.NUG_SSR => 3,
            _ => 1,
        };

    /// <summary>
    /// The count is the enum's number plus 2, so renumbering ZVM_ITEM_GRADE changes the stars. The
    /// range test keeps undefined numbers from giving odd counts.
    /// </summary>
    public static int GetItemStarCount(ZVM_ITEM_GRADE grade) =>
        grade is >= ZVM_ITEM_GRADE.NIG_N and <= ZVM_ITEM_GRADE.NIG_SSR ? (int)grade + 2 : 1;

    /// <summary>Stars with an "ON" and an "OFF" child show both kinds up to the maximum; plain ones only those that are lit.</summary>
    public static void SetStarRank(IReadOnlyList<SceneObject?> lstStar, int starRank, int maxStarRank)
    {
        // With starRank 3, maxStarRank 5 and six two-part stars, positions 0 to 2 show ON, 3 and 4
        // show OFF, and 5 is hidden.
        for (var i = 0; i < lstStar.Count; i++)
        {
            // A missing or destroyed star still uses up its position, so those after it keep their
            // meaning.
            if (lstStar[i] is not { IsDestroyed: false } star)
            {
                continue;
            }

            // Both children are needed; a star with just one of them is treated as plain.
            if (star.Find("ON") is { } on && star.Find("OFF") is { } off)
            {
                on.SetActive(i < starRank);
                off.SetActive(i >= starRank && i < maxStarRank);
                star.SetActive(i < maxStarRank);
            }
            else
            {
                star.SetActive(i < starRank);
            }
        }
    }

    /// <summary>Operators have no stars.</summary>
    public static void SetStarRank(IReadOnlyList<SceneObject?> lstStar, ZVMUnitData unitData)
    {
        var unit = ZVMUnitManager.GetUnitTempletBase(unitData);
        if (unit is null || unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_OPERATOR)
        {
            // No index is below -1, so each star is hidden, of either kind. A unit without a
            // templet ends here too.
            SetStarRank(lstStar, -1, -1);
        }
        else
        {
            SetStarRank(
                lstStar,
                unitData.GetStarGrade(unit),
                unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP ? ShipMaxStars : unit.m_StarGradeMax
            );
        }
    }

    /// <summary>The stars that the unit needs for the skill.</summary>
    public static void SetSkillUnlockStarRank(
        IReadOnlyList<SceneObject?> lstStar,
        ZVMUnitSkillTemplet skillTemplet,
        int unitStarGradeMax
    ) =>
        SetStarRank(
            lstStar,
            unitStarGradeMax - StarsByUpgrade + ZVMUnitSkillManager.GetUnlockReqUpgradeFromSkillId(skillTemplet.m_ID),
            unitStarGradeMax
        );

    /// <summary>The glow of awakened units; none for all others.</summary>
    public static void SetAwakenFX(Animator? anim, ZVMUnitTempletBase? templetBase)
    {
        if (anim is not { IsDestroyed: false })
        {
            return;
        }

        anim.KeepsState = true;
        // Written on each call, 0 included, so an animator that is used again for another unit
        // loses the earlier glow. Awakened units below SR also get 0.
        anim.SetInteger(
            "Grade",
            templetBase switch
            {
                { m_bAwaken: true, m_ZVM_UNIT_GRADE: ZVM_UNIT_GRADE.NUG_SR } => 1,
                { m_bAwaken: true, m_ZVM_UNIT_GRADE: ZVM_UNIT_GRADE.NUG_SSR } => 2,
                _ => 0,
            }
        );
    }

    public static Color GetColorForUnitGrade(ZVM_UNIT_GRADE grade) => GradeColor((int)grade);

    public static Color GetColorForItemGrade(ZVM_ITEM_GRADE grade) => GradeColor((int)grade);

    public static Color GetColorForGrade(SKIN_GRADE grade) => GradeColor((int)grade);

    public static string GetStringForGrade(SKIN_GRADE grade) =>
        grade switch
        {
            SKIN_GRADE.SG_VARIATION => ZVCUtilString.GET_STRING_SKIN_GRADE_VARIATION,
            SKIN_GRADE.SG_RARE => ZVCUtilString.GET_STRING_SKIN_GRADE_RARE,
            SKIN_GRADE.SG_PREMIUM => ZVCUtilString.GET_STRING_SKIN_GRADE_PREMIUM,
            _ => ZVCUtilString.GET_STRING_SKIN_GRADE_NORMAL,
        };

    /// <summary>For words within a text; brighter than the colours of frames.</summary>
    public static string GetColorCodeForUnitGrade(ZVM_UNIT_GRADE grade) =>
        grade switch
        {
            ZVM_UNIT_GRADE.NUG_N => "CFCFCFFF",
            ZVM_UNIT_GRADE.NUG_R => "008FFFFF",
            ZVM_UNIT_GRADE.NUG_SR => "FF00FEFF",
            ZVM_UNIT_GRADE.NUG_SSR => "FFF000FF",
            _ => "FFFFFFFF",
        };

    /// <summary>The opening tag; the caller closes it.</summary>
    public static string GetColorTagForUnitGrade(ZVM_UNIT_GRADE grade) => $"<color=#{GetColorCodeForUnitGrade(grade)}>";

    /// <summary>"#RRGGBB" or "#RRGGBBAA"; white for anything else.</summary>
    public static Color GetColor(string hexRGB)
    {
        // The "#" may be left out. A null string becomes an empty span and ends as white.
        var digits = hexRGB.AsSpan().TrimStart('#');
        // The length is tested first because TryParse would also take shorter codes such as "FFF".
        if (
            digits.Length is not (6 or 8)
            || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value)
        )
        {
            return Color.White;
        }

        // With eight digits the last two are the alpha and must be shifted out before Rgb reads
        // the rest: "#FF000080" gives 0xFF0000, which is red, and 0x80 / 255, an alpha of about
        // 0.5. The shift is done on the uint, so a high first digit brings in no sign bits.
        return digits.Length == 6 ? Rgb((int)value) : Rgb((int)(value >> 8)) with { A = (value & 255) / 255f };
    }

    /// <summary>
    /// A new skill type needs a case here, or it is logged and shown black.
    /// </summary>
    public static Color GetSkillTypeColor(ZVM_SKILL_TYPE type)
    {
        switch (type)
        {
            case ZVM_SKILL_TYPE.NST_PASSIVE or ZVM_SKILL_TYPE.NST_LEADER:
                return Rgb(0xFED427);
            case ZVM_SKILL_TYPE.NST_HYPER or ZVM_SKILL_TYPE.NST_SHIP_ACTIVE:
                return Rgb(0xF58AF3);
            case ZVM_SKILL_TYPE.NST_ATTACK or ZVM_SKILL_TYPE.NST_SKILL:
                return Rgb(0x4EC2F2);
            default:
                Log.Error("Unknown skill type");
                return Color.Black;
        }
    }

    public static Color GetUITextColor(bool bActive = true) => bActive ? new(0.345f, 0.141f, 0.09f) : new(0.133f, 0.133f, 0.133f);

    public static Color GetButtonUIColor(bool Active = true) =>
        Active ? new(0.345098f, 0.1568628f, 0.09019608f) : new(0.13f, 0.13f, 0.1333333f);

    /// <summary>
    /// Exactly 0 is white, and so is NaN, which matches neither comparison.
    /// </summary>
    public static Color GetBonusColor(float bonus) =>
        bonus switch
        {
            > 0 => BonusColor,
            < 0 => Red,
            _ => Color.White,
        };

    /// <summary>
    /// The numbers come from casts, which accept undefined values, so both ends are checked before
    /// the array is read.
    /// </summary>
    static Color GradeColor(int grade) => grade >= 0 && grade < GradeColors.Length ? GradeColors[grade] : Color.White;

    /// <summary>
    /// Takes 0xRRGGBB and scales each byte to 0..1: 0xFFC001 gives 1, 192 / 255 (about 0.75) and 1
    /// / 255. Bits above the lowest 24 are ignored.
    /// </summary>
    static Color Rgb(int rgb) => new(((rgb >> 16) & 255) / 255f, ((rgb >> 8) & 255) / 255f, (rgb & 255) / 255f);
}
