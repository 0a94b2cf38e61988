/*
 * Checks how figures are spread on the battlefield so that they stay visible without leaving their
 * simulated place X. The formation only changes Depth and Shift, and a figure is seen at X +
 * Shift. Play feeds it as a battle would: in each frame every stand is handed to Keep, then Step
 * moves them on. The tests read the stands after some seconds of this. One formation lives through
 * a whole test, so what it remembers carries over between Play calls.
 */
namespace Veltrane.Client.Tests;

public class FormationTests
{
    readonly Formation formation = new();

    [Fact]
    public void Those_who_strike_at_one_spot_are_seen_apart_near_it_and_on_their_own_sides()
    {
        List<Stand> stands = [.. Enumerable.Range(0, 8).Select(static i => Fighter(x: i < 4 ? 0 : 60, isTheirs: i >= 4))];
        Play(stands, seconds: 5);
        foreach (var (one, other) in stands.SelectMany(one => stands.Where(other => other != one), static (one, other) => (one, other)))
        {
            // Two figures may share a row only if they are more than 60 apart; at a width of 90
            // they then overlap by less than a third.
            Assert.True(Math.Abs(one.Depth - other.Depth) > 50 || Math.Abs(one.X + one.Shift - other.X - other.Shift) > 60);
            // The comparisons bind tighter than ==, so this asks whether two opponents are seen in
            // the same left-to-right order as their X values give.
            Assert.True(one.IsTheirs == other.IsTheirs || one.X + one.Shift < other.X + other.Shift == one.X < other.X);
        }

        Assert.All(stands, static stand => Assert.InRange(stand.Shift, -140, 140), throwIfEmpty: true);
    }

    /// <summary>
    /// The thresholds differ on purpose of the rule: eight is no crowd, nine is, six still is, five
    /// no longer. The counts must run in this order on one formation, since the answer for six
    /// depends on having been at nine before.
    /// </summary>
    [Fact]
    public void A_crowd_begins_with_nine_and_ends_with_five()
    {
        List<Stand> stands = [.. Enumerable.Range(0, 9).Select(static i => Fighter(x: i * 200, isTheirs: false))];
        Assert.Equal(
            [false, true, true, false],
            new[] { 8, 9, 6, 5 }.Select(count =>
            {
                // The slice holds the same stands, so those beyond the count are simply no longer
                // handed to Keep and have to drop out of the tally.
                Play(stands[..count], seconds: 0.1f);
                return formation.IsCrowd;
            })
        );
    }

    [Fact]
    public void A_few_stay_near_the_row_of_the_enemy_before_them()
    {
        List<Stand> ours = [.. Enumerable.Range(0, 3).Select(static i => Fighter(x: i * -20, isTheirs: false))];
        List<Stand> theirs = [.. Enumerable.Range(0, 3).Select(static i => Fighter(x: 300 + (i * 20), isTheirs: true))];
        Play([.. ours, .. theirs], seconds: 5);
        // The first enemy, at x = 300, is the nearest one, so its row is the measure for all
        // three.
        Assert.All(ours, one => Assert.InRange(one.Depth, theirs[0].Depth - 120, theirs[0].Depth + 120));
    }

    /// <summary>What a boss announces lies around its figure, and the blows fall around its simulated place.</summary>
    [Fact]
    public void A_boss_stays_where_it_is_and_people_come_near_its_row()
    {
        var boss = Fighter(x: 300, isTheirs: true, isBoss: true);
        List<Stand> ours = [.. Enumerable.Range(0, 3).Select(static i => Fighter(x: 220 - (i * 20), isTheirs: false))];
        Play([.. ours, boss], seconds: 5);
        Assert.Equal(0, boss.Shift);
        Assert.All(ours, one => Assert.InRange(one.Depth, boss.Depth - 120, boss.Depth + 120));
    }

    /// <summary>
    /// A smaller Depth is nearer to the viewer. The ship keeps its FixedDepth of 60 and the guard,
    /// whose x = 80 lies within the ship's width, has to settle in front of it.
    /// </summary>
    [Fact]
    public void Nobody_stands_behind_a_ship()
    {
        var ship = new Stand
        {
            Width = 360,
            Height = 320,
            BarAt = 420,
            Flies = true,
            IsBoss = true,
            FixedDepth = 60,
        };
        var guard = Fighter(x: 80, isTheirs: false);
        Play([ship, guard], seconds: 5);
        Assert.Equal(60, ship.Depth);
        Assert.True(guard.Depth < ship.Depth);
    }

    static Stand Fighter(float x, bool isTheirs, bool isBoss = false) =>
        new()
        {
            Width = 90,
            Height = 230,
            BarAt = 260,
            IsTheirs = isTheirs,
            IsBoss = isBoss,
            X = x,
        };

    /// <summary>
    /// Steps of 1/60 second; five seconds are about 300 frames, time enough for the figures to
    /// settle.
    /// </summary>
    void Play(List<Stand> stands, float seconds)
    {
        for (; seconds > 0; seconds -= 1 / 60f)
        {
            stands.ForEach(formation.Keep);
            formation.Step(1 / 60f);
        }
    }
}
