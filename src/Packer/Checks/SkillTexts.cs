using System.Globalization;
using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>
/// What the texts of skills say in numbers is what the skills do. A change of balance would otherwise make them untrue, and nobody would
/// see it. Needs the tables of the start.
/// </summary>
sealed partial class SkillTexts(CheckedContent content, Findings findings)
{
    public void Check()
    {
        foreach (var unit in ZVMUnitTempletBase.Values.Where(static unit => unit is { m_bMonster: false, m_lstSkillStrID.Count: > 0 }))
        {
            if (ZVMUnitManager.GetUnitTemplet(unit.m_UnitID) is not { } templet)
            {
                continue;
            }

            foreach (var (description, figures) in unit.m_lstSkillStrID.SelectMany(skill => Descriptions(unit, templet, skill)))
            {
                var parts = description.Split(ZVMConst.ServerString.Seperator);
                Report(
                    parts[0],
                    text => WrongNumbers(Fill(text, parts[1..]), figures),
                    wrong => $"{description} says {wrong}, and nothing that {unit.m_UnitStrID} does with it has that number"
                );
            }
        }

        foreach (var condition in ZVMBattleConditionManager.Templets)
        {
            var buff = condition
                .m_listAllyBuffStrID.Concat(condition.m_listEnemyBuffStrID)
                .Select(ZVMBuffManager.GetBuffTempletByStrID)
                .FirstOrDefault();
            Report(
                condition.m_BCondDescription,
                text => EmptyMarks(text, buff),
                mark => $"{condition.m_BCondDescription} has {mark}, where {buff?.m_BuffStrID} has nothing"
            );
        }
    }

    /// <summary>Marks for numbers that the buff does not have: players would read "+0%".</summary>
    static IEnumerable<string> EmptyMarks(string text, ZVMBuffTemplet? buff) =>
        from mark in Mark().Matches(text)
        let stat = buff?.GetStat(mark.Groups[2].Value[0] - '1')
        where (mark.Groups[1].Value == "value" ? stat?.Value : stat?.Factor) is null or 0
        select mark.Value;

    void Report(string key, Func<string, IEnumerable<string>> findMistakes, Func<string, string> describe)
    {
        foreach (var (file, line, cells) in content.Texts[key])
        {
            foreach (var mistake in cells[1..].SelectMany(findMistakes).Distinct())
            {
                findings.Add(file, line, describe(mistake));
            }
        }
    }

    static IEnumerable<(string Description, SkillFigures Figures)> Descriptions(
        ZVMUnitTempletBase unit,
        ZVMUnitTemplet templet,
        string skill
    ) =>
        unit.IsShip()
            ? ZVMShipSkillManager.GetShipSkillTempletByStrID(skill) is { } order
                ? [(order.m_SkillDesc, SkillFigures.Of(templet, order))]
                : []
            : ZVMUnitSkillManager
                .GetSkillTempletContainer(skill)
                ?.dicTemplets.Values.Select(level => (level.m_SkillDesc, SkillFigures.Of(templet, level)))
                ?? [];

    static string Fill(string text, string[] values) =>
        values.Length == 0 ? text : string.Format(CultureInfo.InvariantCulture, text, values);

    static IEnumerable<string> WrongNumbers(string text, SkillFigures figures) =>
        from number in Number().Matches(text)
        let known = number.Groups[2].Value switch
        {
            "%" => figures.Percents,
            "" => figures.Counts,
            _ => figures.Seconds,
        }
        where !known.Contains(double.Parse(number.Groups[1].Value, CultureInfo.InvariantCulture))
        select number.Value;

    [GeneratedRegex(@"(\d+(?:\.\d+)?)(%| s\b|초|)")]
    private static partial Regex Number();

    [GeneratedRegex(@"\{(value|factor)([123])\}")]
    private static partial Regex Mark();
}
