/*
 * Checks which interactions ZVCOfficeManager allows and hands out, between a character and a piece
 * of furniture and between two characters. The constructor fills the Lua source with small tables,
 * the tests call the manager with TestClerk, TestSofa and TestRoom, and the clerks note what gets
 * registered on them. Templets and world are shared static state, so they are cleared before and
 * after each test.
 */
namespace Veltrane.Client.Tests;

public sealed class InteractionTests : IDisposable
{
    readonly TestRoom room = new();

    public InteractionTests()
    {
        World.Reset();
        ZVCTempletUtility.CleanupAllTemplets();
        ZVMLua.Source = new ScriptTexts
        {
            ["LUA_ANIMATION_EVENT_TEMPLET"] = """
                local function move(id) return { m_AniEventStrID = id, m_AniEventType = "ANIMATION_NAME_SPINE", m_StrValue = id, m_StartTime = 0 } end
                ANIMATION_EVENT_TEMPLET = { move "sit", move "wave", move "dance" }
                """,
            ["LUA_INTERACTION_INTERIOR_TEMPLET"] = """
                local function row(id, type, weight, move, own)
                    return { IDX = id, InteractionGroupID = "SEAT", ActType = type, ActProbability = weight, ActTargetType = "Unit",
                        ActTargetID = { "1", "2" }, UnitAni = move, InteriorAni = own }
                end
                INTERACTION_INTERIOR_TEMPLET = { row(1, "Common", 0, "sit"), row(2, "Common", 5, "sit"), row(3, "Common", 900, "dance"),
                    row(4, "Common", 900, "sit", "wave"), row(5, "Reaction", 0, "wave", "dance") }
                """,
            ["LUA_INTERACTION_UNIT_TEMPLET"] = """
                INTERACTION_UNIT_TEMPLET = {
                    { UnitActID = 1, UnitActStrID = "wave", UnitActStrID2 = "wave", ActRange = 3,
                        UnitType1 = "Unit", UnitID1 = { "1" }, UnitType2 = "Unit", UnitID2 = { "1", "2" } },
                    { UnitActID = 2, UnitActStrID = "dance", UnitActStrID2 = "dance", InteractionSkinGroup = "BALL",
                        UnitType1 = "Skin", UnitID1 = { "70" }, UnitType2 = "Skin", UnitID2 = { "71" } },
                }
                """,
        };
        // Needs the source set above; the moves it loads are the names that the interaction rows
        // refer to.
        ZVCAnimationEventManager.LoadFromLua();
    }

    public void Dispose()
    {
        ZVCTempletUtility.CleanupAllTemplets();
        ZVMLua.Source = new ScriptTexts { Form = ScriptForm.Packed };
        World.Reset();
    }

    /// <summary>
    /// The sofa has uid 1, and cells 1 and 2 of the front row hold uids 1 and 2. So point 0 is
    /// free, 1 is the sofa's own cell, 2 belongs to another piece, and 3 and -1 lie off the 3
    /// cells. Unit 3 fails at a free cell because ActTargetID names just 1 and 2.
    /// </summary>
    [Theory]
    [InlineData(1, 0, true)]
    [InlineData(1, 1, true)]
    [InlineData(1, 2, false)]
    [InlineData(1, 3, false)]
    [InlineData(1, -1, false)]
    [InlineData(3, 0, false)]
    public void Furniture_is_used_from_a_free_cell_or_its_own_by_those_it_names(int unitID, float pointX, bool expected)
    {
        (room.FloorMap[1, 0], room.FloorMap[2, 0]) = (1, 2);

        Assert.Equal(expected, ZVCOfficeManager.CanPlayInteraction(new TestClerk(room, unitID), new TestSofa(pointX)));
    }

    [Fact]
    public void Only_what_both_can_play_is_drawn_and_a_touch_asks_only_the_characters()
    {
        TestClerk[] clerks = [new(room, 1), new(room, 2), new(room, 3)];

        Assert.True(ZVCOfficeManager.PlayInteraction(clerks[0], new TestSofa(0)));
        // Same question as before the play; what has changed is that the clerk now has a target.
        Assert.False(ZVCOfficeManager.CanPlayInteraction(clerks[0], new TestSofa(0)));
        ZVCOfficeManager.TryPlayReactionInteraction(new TestSofa(0), [.. clerks, null]);

        // Row 1 has weight 0, row 3 needs a dance the clerk can't do, and row 4 a move from a sofa
        // without an actor, which leaves row 2. Row 5 is a reaction: its weight of 0 and the
        // sofa's own "dance" don't stop it, nor does the first clerk being busy.
        Assert.Equal(["row 2, row 5", "row 5", ""], clerks.Select(static clerk => string.Join(", ", clerk.Registered)));
    }

    [Fact]
    public void A_character_approaches_a_free_one_of_its_skin_group_within_range()
    {
        var actor = new TestClerk(room, 1);
        // One reason each: himself, beyond ActRange 3, a unit the row doesn't name, a skin of
        // group BALL, not in the AI state, still cooling down.
        TestClerk[] refused =
        [
            actor,
            new(room, 2, 3.01f),
            new(room, 3),
            new(room, 2) { SkinID = 71 },
            new(room, 2) { IsInStateAI = false },
            new(room, 2) { m_fUnitInteractionCooltime = 1 },
        ];

        Assert.All(refused, target => Assert.False(ZVCOfficeManager.CanPlayInteraction(actor, target, bIgnoreRange: false)));
        Assert.True(ZVCOfficeManager.CanPlayInteraction(actor, new TestClerk(room, 2, 3), bIgnoreRange: false));
        Assert.True(ZVCOfficeManager.CanPlayInteraction(actor, new TestClerk(room, 2, 9), bIgnoreRange: true));
    }

    /// <summary>
    /// Unaligned, both keep their own x, 0 and 2. Aligned, they get 7 and 8 from TestRoom, and
    /// without space neither is registered.
    /// </summary>
    [Theory]
    [InlineData(false, false, "greets 2 at 0, answers 1 at 2")]
    [InlineData(true, true, "greets 2 at 7, answers 1 at 8")]
    [InlineData(true, false, "")]
    public void The_two_stay_where_they_are_unless_they_must_face_each_other(bool align, bool hasSpace, string expected)
    {
        var (actor, target) = (new TestClerk(room, 1), new TestClerk(room, 2, 2));
        room.HasSpace = hasSpace;

        Assert.Equal(expected.Length > 0, ZVCOfficeManager.PlayInteraction(actor, target, bIgnoreRange: false, align));
        Assert.Equal(expected, string.Join(", ", actor.Registered.Concat(target.Registered)));
    }
}
