/*
 * Builds the profile and the defence team of each made-up company on the server and collects the
 * nicknames of those that break a rule, so that a failure names them.
 */
namespace Veltrane.LocalServer.Tests;

public class PeopleTests
{
    /// <summary>Each has to pass for a player anywhere: in a list, on a profile and in a battle.</summary>
    [Fact]
    public async Task Made_up_companies_are_whole()
    {
        using var server = new RunningServer();
        var faults = await server.Do(static server =>
        {
            var people = server.People;
            // Companies that are here at the moment must be neither too few nor too many.
            Assert.InRange(people.Companies.Count(static company => company.IsHere), 5, 100);
            return people
                .Companies.Where(company =>
                {
                    var profile = people.Profile(company);
                    var team = new ZVMGameTeamData();
                    // The team is filled from the defence deck in the way an asynchronous match
                    // needs it, so gaps in the deck show up in the team.
                    Teams.FromDeck(team, company.Sheet, new(ZVM_DECK_TYPE.NDT_PVP_DEFENCE, 0), ZVM_GAME_TYPE.NGT_ASYNC_PVP);
                    // One true condition makes a company faulty. A team without a main ship is
                    // caught as well, since its missing level differs from the company's.
                    return people.Find(company.Uid) != company
                        || !ZVM_USER_COMMON.CheckNickName(company.Nickname)
                        || !ZVCFilterManager.CheckNickNameFilter(company.Nickname)
                        || company.Comment.Length > ZVMConst.Profile.CommentLength
                        || company.LastVisit > ServiceTime.UtcNow
                        || profile.commonProfile.mainUnitId != profile.defenceDeck.units[0].unitId
                        || profile.defenceDeck.operationPower <= 0
                        || profile.emblems.Count != ZVMConst.Profile.MaxEmblemCount
                        || team.m_listUnitData.Count != ZVMMain.DECK_UNIT_COUNT
                        || team.m_MainShip?.m_UnitLevel != company.Level;
                })
                .Select(static company => company.Nickname)
                .ToList();
        });
        Assert.Empty(faults);
        Assert.Empty(server.Errors);
    }
}
