namespace Veltrane.LocalServer;

/// <summary>Whom a made-up company sends against the bosses. Like everybody, it has to keep some people for each.</summary>
static class HuntersOf
{
    /// <summary>From these points on it has reached the nightmare form, where one can choose burdens.</summary>
    const int Nightmare = 9000;

    public static List<ZVMFierceProfileData> Runs(Company company, ZVMFierceTemplet season)
    {
        var people = company.Favourites(ZVM_UNIT_TYPE.NUT_NORMAL).ToList();
        var ships = company.Favourites(ZVM_UNIT_TYPE.NUT_SHIP).ToList();
        var helpers = company.Favourites(ZVM_UNIT_TYPE.NUT_OPERATOR).ToList();
        return
        [
            .. season
                .FierceBossGroupIdList.Select((group, place) => (group, place, Points: CompanyResults.SeasonPoints(company, season, group)))
                .Where(static run => run.Points > 0)
                .Select(run => Run(company, run.group, run.Points, Squad(run.place))),
        ];

        ZVMDummyDeckData Squad(int place) =>
            new()
            {
                Ship = Of(company, ships.ElementAtOrDefault(place)),
                operatorUnit = Of(company, helpers.ElementAtOrDefault(place)),
                List = [.. people.Skip(place * ZVMMain.DECK_UNIT_COUNT).Take(ZVMMain.DECK_UNIT_COUNT).Select(unit => Of(company, unit))],
            };
    }

    static ZVMFierceProfileData Run(Company company, int group, int points, ZVMDummyDeckData squad)
    {
        var burdens = points < Nightmare ? [] : Burdens(company, group);
        var bonus = burdens.Sum(static one => one.FierceScoreRate) / 10000f;
        return new()
        {
            fierceBossGroupId = group,
            profileDeck = squad,
            operationPower = squad.CalculateArmyPower(),
            totalPoint = points,
            penaltyPoint = (int)(points * bonus / (1 + bonus)),
            penaltyIds = burdens.ConvertAll(static one => one.Key),
        };
    }

    static ZVMDummyUnitData? Of(Company company, ZVMUnitTempletBase? unit) =>
        unit is null
            ? null
            : new()
            {
                UnitId = unit.m_UnitID,
                UnitLevel = company.Level,
                SkinId = company.SkinOf(unit),
            };

    static List<ZVMFiercePenaltyTemplet> Burdens(Company company, int group) =>
        [
            .. ZVMFiercePenaltyTemplet
                .Values.Where(static one => one.FiercePenaltyType == FiercePenalty.DEBUFF)
                .Where(one => one.PenaltyLevel == 1 + (int)(3 * company.Draw("burden", one.PenaltyGroupID)))
                .Where(one => company.Draw($"takes {group}", one.PenaltyGroupID) < company.Skill - 0.4),
        ];
}
