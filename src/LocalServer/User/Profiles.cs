/*
 * Answers requests for profile pages and lets the player change his own. The constructor binds
 * each request type to its handler. Viewing ends in Page, which takes a basic page from
 * Server.People and passes it through every feature's OnProfile. The change handlers run their
 * checks first and write afterwards, so a refused request leaves the profile as it was. Picture,
 * squad and emblems are kept in the player's ProfilePage state, the frame in ProfileFrame, and the
 * comment in player.Record.Greeting.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>The profile pages: the player's own, which he changes here, and everybody else's.</summary>
sealed class Profiles : Feature
{
    public Profiles(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_MY_USER_PROFILE_INFO_REQ>(
            (player, _) => new ZVMPacket_MY_USER_PROFILE_INFO_ACK { userProfileData = Page(player) }
        );
        // A uid and a friend code take the same way through Show, so both are looked up as the
        // same kind of number.
        Answer<ZVMPacket_USER_PROFILE_INFO_REQ>((_, request) => Show(request.userUID));
        Answer<ZVMPacket_USER_PROFILE_BY_FRIEND_CODE_REQ>((_, request) => Show(request.friendCode));
        Change<ZVMPacket_FRIEND_PROFILE_MODIFY_MAIN_CHAR_REQ>(ChangePicture);
        Change<ZVMPacket_FRIEND_PROFILE_MODIFY_DECK_REQ>(ChangeSquad);
        Change<ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_REQ>(ChangeComment);
        Change<ZVMPacket_USER_PROFILE_CHANGE_FRAME_REQ>(ChangeFrame);
        Change<ZVMPacket_SET_EMBLEM_REQ>(ChangeEmblem);
    }

    public override void OnSample(Player player, SamplePlayer sample)
    {
        // A sample player wears the first emblem of his inventory at place 0; without one the
        // place keeps its 0.
        var emblems = player.User.m_InventoryData.GetEmblemData();
        if (emblems.Count > 0)
        {
            player.State<ProfilePage>().Emblems[0] = emblems[0].ItemID;
        }
    }

    ZVMPacket_USER_PROFILE_INFO_ACK Show(long uid) =>
        new() { userProfileData = Page(Server.People.Find(uid) ?? throw new RefusedException(NEC_FAIL_PROFILE_NOT_FOUND)) };

    /// <summary>A person's profile page, completed by every feature.</summary>
    public ZVMUserProfileData Page(IPerson person)
    {
        var page = Server.People.Profile(person);
        // All features work on this one page object, so one that runs later sees what the earlier
        // ones have set.
        Server.Features.ForEach(feature => feature.OnProfile(person, page));
        return page;
    }

    /// <summary>The player may show any unit that he has ever had, in any skin for it that he owns.</summary>
    static ZVMPacket_FRIEND_PROFILE_MODIFY_MAIN_CHAR_ACK ChangePicture(Player player, ZVMPacket_FRIEND_PROFILE_MODIFY_MAIN_CHAR_REQ request)
    {
        var (unit, skin, page) = (request.mainCharId, request.mainCharSkinId, player.State<ProfilePage>());
        RefusedException.Unless(player.User.m_ArmyData.IsCollectedUnit(unit), NEC_FAIL_UNIT_NOT_EXIST);
        // Skin 0 stands for none and passes both skin checks. Any other has to be owned and also
        // belong to the chosen unit, so an owned skin of another unit still fails below.
        RefusedException.Unless(skin == 0 || player.User.m_InventoryData.HasItemSkin(skin), NEC_FAIL_SKIN_NOT_OWNED);
        RefusedException.Unless(skin == 0 || ZVMSkinManager.IsSkinForCharacter(unit, skin), NEC_FAIL_SKIN_UNIT_NOT_MATCH);
        (page.UnitId, page.SkinId) = (unit, skin);
        return new() { mainCharId = unit, mainCharSkinId = skin };
    }

    static ZVMPacket_FRIEND_PROFILE_MODIFY_DECK_ACK ChangeSquad(Player player, ZVMPacket_FRIEND_PROFILE_MODIFY_DECK_REQ request)
    {
        // SquadIndex keeps only the number and not the deck type, so it is unambiguous only while
        // a single type is let in.
        RefusedException.Unless(request.deckIndex.m_eDeckType == ZVM_DECK_TYPE.NDT_NORMAL, NEC_FAIL_DECK_DATA_INVALID);
        var squad = Squads.Public(player.User, request.deckIndex) ?? throw new RefusedException(NEC_FAIL_DECK_DATA_INVALID);
        (player.State<ProfilePage>().Squad, player.State<ProfilePage>().SquadIndex) = (squad, request.deckIndex.m_iIndex);
        return new() { deckData = squad };
    }

    static ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_ACK ChangeComment(Player player, ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_REQ request)
    {
        // A missing intro counts as an empty text, so the length check below never meets null.
        var comment = request.intro ?? "";
        // The length is taken before the filter runs. Line breaks and tabs are control characters,
        // so a comment stays on one line.
        RefusedException.Unless(comment.Length <= ZVMConst.Profile.CommentLength && !comment.Any(char.IsControl), NEC_FAIL_INVALID_REQUEST);
        // The filtered text is both stored and sent back, so the player sees what was kept and not
        // what he typed.
        return new() { intro = player.Record.Greeting = ZVCFilterManager.CheckBadChat(comment) };
    }

    static ZVMPacket_USER_PROFILE_CHANGE_FRAME_ACK ChangeFrame(Player player, ZVMPacket_USER_PROFILE_CHANGE_FRAME_REQ request)
    {
        var id = request.selfiFrameId;
        // An id without a templet gives null here and so compares as false. Id 0 passes the next
        // check regardless and takes the frame off.
        var isFrame = ZVMItemManager.GetItemMiscTempletByID(id)?.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_SELFIE_FRAME;
        RefusedException.Unless(id == 0 || (isFrame && player.User.CheckPrice(1, id)), NEC_FAIL_INSUFFICIENT_ITEM);
        return new() { selfiFrameId = player.State<ProfileFrame>().ItemId = id };
    }

    /// <summary>The same one does not stand in two places: the reply could tell of only one.</summary>
    static ZVMPacket_SET_EMBLEM_ACK ChangeEmblem(Player player, ZVMPacket_SET_EMBLEM_REQ request)
    {
        var (id, places) = (request.itemId, player.State<ProfilePage>().Emblems);
        // This must come first, because the duplicate check below already reads places at the
        // index.
        RefusedException.Unless(request.index >= 0 && request.index < places.Length, NEC_FAIL_PROFILE_EMBLEM_INVALID_INDEX);
        var isEmblem = ZVMItemManager.GetItemMiscTempletByID(id)?.IsEmblem() == true;
        RefusedException.Unless(id == 0 || (isEmblem && player.User.CheckPrice(1, id)), NEC_FAIL_PROFILE_EMBLEM_INVALID_ITEM_ID);
        // With places 5, 0, 7, sending 7 for index 2 is accepted as a repeat, 7 for index 0 is
        // refused, and 0 for index 0 clears that place.
        RefusedException.Unless(id == 0 || places[request.index] == id || !places.Contains(id), NEC_FAIL_PROFILE_EMBLEM_DUPLICATED_ITEM_ID);
        places[request.index] = id;
        return new()
        {
            index = request.index,
            itemId = id,
            count = player.User.m_InventoryData.GetCountMiscItem(id),
        };
    }
}
