namespace Veltrane.LocalServer;

sealed class Nicknames : Feature
{
    public Nicknames(GameServer server)
        : base(server) => Change<ZVMPacket_CHANGE_NICKNAME_REQ>(ChangeTo);

    /// <summary>The account's id where that would pass as a nickname, and otherwise one made of the uid.</summary>
    public static string First(PlayerStore players, string accountId, long uid) =>
        Enumerable
            .Range(0, int.MaxValue)
            .Select(more => more == 0 ? $"Player{uid}" : $"Player{uid}_{more}")
            .Prepend(accountId)
            .First(nickname => Check(players, nickname) == ZVM_ERROR_CODE.NEC_OK);

    /// <param name="own">Whoever wants it, and may write the old one differently.</param>
    static ZVM_ERROR_CODE Check(PlayerStore players, string nickname, Player? own = null)
    {
        if (!ZVM_USER_COMMON.CheckNickName(nickname))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_NICKNAME_LENGTH;
        }

        // Angle brackets would be markup in every label that shows the name.
        if (
            !ZVCFilterManager.CheckNickNameFilter(nickname) || nickname.Any(static letter => char.IsControl(letter) || letter is '<' or '>')
        )
        {
            return ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_NICKNAME_FILTER;
        }

        // Nobody can tell Player from player, nor does the search.
        return
            players.All.Any(other => other != own && string.Equals(other.Nickname, nickname, StringComparison.OrdinalIgnoreCase))
            || CompanyNames.All.Contains(nickname, StringComparer.OrdinalIgnoreCase)
            ? ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_ALREADY_NICKNAME
            : ZVM_ERROR_CODE.NEC_OK;
    }

    ZVMPacket_CHANGE_NICKNAME_ACK ChangeTo(Player player, ZVMPacket_CHANGE_NICKNAME_REQ request)
    {
        var nickname = request.nickname ?? "";
        RefusedException.UnlessOk(Check(Server.Players, nickname, player));
        var left = player.Pay(ZVMConst.Account.NicknameChangeItemId, ZVMTutorialManager.PriceOfName(player.User));
        player.User.m_UserNickName = nickname;
        Server.Feature<Guilds>().TellMates(player);
        return new() { nickname = nickname, costItemData = left };
    }
}
