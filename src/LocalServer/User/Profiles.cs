namespace Veltrane.LocalServer;

/// <summary>What others see of a player: picture, frame and comment.</summary>
sealed class Profiles : Feature
{
    public Profiles(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_MY_USER_PROFILE_INFO_REQ>(
            static (player, _) => new ZVMPacket_MY_USER_PROFILE_INFO_ACK { userProfileData = Of(player) }
        );
        Change<ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_REQ>(ChangeComment);
        Change<ZVMPacket_USER_PROFILE_CHANGE_FRAME_REQ>(ChangeFrame);
    }

    /// <summary>His picture is of whoever stands first in his lobby, else of his oldest unit.</summary>
    public static ZVMUserProfileData Of(Player player)
    {
        var user = player.User;
        var face =
            user.m_ArmyData.GetUnitFromUID(user.GetBackgroundUnitInfo(0)?.unitUid ?? 0)
            ?? user.m_ArmyData.m_dicMyUnit.Values.FirstOrDefault();
        var frame = player.State<ProfileFrame>().ItemId;
        return new()
        {
            commonProfile =
            {
                userUid = player.Uid,
                friendCode = user.m_FriendCode,
                nickname = player.Nickname,
                level = user.m_UserLevel,
                mainUnitId = face?.m_UnitID ?? 0,
                mainUnitSkinId = face?.m_SkinID ?? 0,
                frameId = frame,
            },
            friendIntro = player.Record.Greeting,
            selfiFrameId = frame,
        };
    }

    static ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_ACK ChangeComment(Player player, ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_REQ request)
    {
        var comment = request.intro ?? "";
        // Angle brackets would be markup in the labels of whoever reads it.
        RefusedException.Unless(
            comment.Length <= ZVMConst.Profile.CommentLength
                && !comment.Any(static letter => char.IsControl(letter) || letter is '<' or '>'),
            ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST
        );
        return new() { intro = player.Record.Greeting = ZVCFilterManager.CheckBadChat(comment) };
    }

    static ZVMPacket_USER_PROFILE_CHANGE_FRAME_ACK ChangeFrame(Player player, ZVMPacket_USER_PROFILE_CHANGE_FRAME_REQ request)
    {
        var id = request.selfiFrameId;
        var isFrame = ZVMItemManager.GetItemMiscTempletByID(id)?.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_SELFIE_FRAME;
        RefusedException.Unless(id == 0 || (isFrame && player.User.CheckPrice(1, id)), ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_ITEM);
        return new() { selfiFrameId = player.State<ProfileFrame>().ItemId = id };
    }
}
