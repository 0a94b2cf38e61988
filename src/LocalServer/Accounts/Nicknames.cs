namespace Veltrane.LocalServer;

sealed class Nicknames : Feature
{
    public Nicknames(GameServer server)
        : base(server) => Change<ZVMPacket_CHANGE_NICKNAME_REQ>(ChangeTo);

    ZVMPacket_CHANGE_NICKNAME_ACK ChangeTo(Player player, ZVMPacket_CHANGE_NICKNAME_REQ request)
    {
        var nickname = request.nickname ?? "";
        if (!ZVM_USER_COMMON.CheckNickName(nickname))
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_NICKNAME_LENGTH);
        }

        if (nickname.Any(char.IsWhiteSpace) || nickname.Any(char.IsControl))
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_NICKNAME_FILTER);
        }

        if (Server.Players.All.Any(other => other.User.m_UserNickName == nickname))
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_ALREADY_NICKNAME);
        }

        var left = player.Pay(ZVMConst.Account.NicknameChangeItemId, 1);
        player.User.m_UserNickName = nickname;
        return new() { nickname = nickname, costItemData = left };
    }
}
