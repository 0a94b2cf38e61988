using System.Security.Cryptography;

namespace Veltrane.LocalServer;

/// <summary>
/// Makes one account of two. The one who asks names the other by friend code and is shown a code; whoever can type it on the other's device
/// has both in hand; the one who asked chooses whose company stays. Until then nothing is saved.
/// </summary>
sealed partial class AccountLinks : Feature
{
    const int CodeLength = 8;
    const int Tries = 5;

    /// <summary>Letters and digits, without those that look alike.</summary>
    const string Letters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

    static readonly TimeSpan lifetime = TimeSpan.FromMinutes(3);

    readonly List<Link> links = [];

    public AccountLinks(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_TESSAL_ACCOUNT_LINK_REQ>(Begin);
        Answer<ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_REQ>(Prove);
        Change<ZVMPacket_TESSAL_ACCOUNT_LINK_SELECT_USERDATA_REQ>(Choose);
        Answer<ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_REQ>(Cancel);
    }

    public override DateTime NextDue => links.Count == 0 ? DateTime.MaxValue : links.Min(static link => link.EndsAt);

    public override void OnDue(DateTime due) => links.FindAll(link => link.EndsAt <= due).ForEach(End);

    public override void OnLeft(Player player)
    {
        if (Find(player) is { } link)
        {
            End(link);
        }
    }

    /// <summary>The company that the player's account leads to.</summary>
    public Player Kept(Player player) =>
        Server.State<KeptAccounts>().Uids.TryGetValue(player.Uid, out var uid) && Server.Players.Find(uid) is { } kept ? kept : player;

    ZVMPacket_TESSAL_ACCOUNT_LINK_ACK? Begin(Player player, ZVMPacket_TESSAL_ACCOUNT_LINK_REQ request)
    {
        var target =
            Server.Players.Find(request.friendCode)
            ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_INVALID_PUBLISHER_CODE);
        RefusedException.Unless(target != player, ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_INVALID_PUBLISHER_CODE);
        RefusedException.Unless(IsHere(target), ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_NOT_CONNECTED_TARGET);
        RefusedException.Unless(IsOfStore(player) != IsOfStore(target), ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_SAME_PUBLISHER_TYPE);
        RefusedException.Unless(
            !player.User.m_enableAccountLink && !target.User.m_enableAccountLink,
            ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_ALREADY_MAPPING_INFO
        );
        RefusedException.Unless(Find(player) is null && Find(target) is null, ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_ALREADY_LINK_INFO);

        var link = new Link(player, target, RandomNumberGenerator.GetString(Letters, CodeLength), ServiceTime.UtcNow + lifetime);
        links.Add(link);
        var (asking, asked) = (Profile(player), Profile(target));
        var seconds = (float)lifetime.TotalSeconds;
        // The reply closes the window in which the notice then shows the code.
        player.Send(new ZVMPacket_TESSAL_ACCOUNT_LINK_ACK { targetUserProfile = asked });
        player.Send(
            new ZVMPacket_TESSAL_ACCOUNT_LINK_NOT
            {
                linkCode = link.Code,
                requestUserProfile = asking,
                remainingTime = seconds,
            }
        );
        target.Send(new ZVMPacket_TESSAL_ACCOUNT_LINK_NOT { requestUserProfile = asking, remainingTime = seconds });
        return null;
    }

    ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_ACK? Prove(Player player, ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_REQ request)
    {
        var link = Mine(player);
        RefusedException.Unless(link.Target == player && !link.IsProven, ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_NOT_EXIST_LINK_INFO);
        if (!link.Code.Equals(request.linkCode?.Trim(), StringComparison.OrdinalIgnoreCase))
        {
            if (--link.TriesLeft == 0)
            {
                End(link);
            }

            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_INVALID_PRIVATE_CODE);
        }

        link.IsProven = true;
        player.Send(new ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_ACK());
        link.Tell(
            new ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_NOT
            {
                requestUserProfile = Profile(link.Asking),
                targetUserProfile = Profile(link.Target),
            }
        );
        return null;
    }

    ZVMPacket_TESSAL_ACCOUNT_LINK_SELECT_USERDATA_ACK? Choose(Player player, ZVMPacket_TESSAL_ACCOUNT_LINK_SELECT_USERDATA_REQ request)
    {
        var link = Mine(player);
        RefusedException.Unless(link.IsProven, ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_NOT_EXIST_LINK_INFO);
        RefusedException.Unless(link.Asking == player, ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_NOT_REQUESTER);
        Player[] both = [link.Asking, link.Target];
        var kept =
            both.FirstOrDefault(one => one.Uid == request.selectedUserUid)
            ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_SELECT_USERPROFILE);
        Server.State<KeptAccounts>().Uids[both.First(one => one != kept).Uid] = kept.Uid;
        kept.User.m_enableAccountLink = true;
        player.Send(new ZVMPacket_TESSAL_ACCOUNT_LINK_SELECT_USERDATA_ACK());
        link.Tell(new ZVMPacket_TESSAL_ACCOUNT_LINK_SUCCESS_NOT { selectedUserProfile = Profile(kept) });
        Server.Changes.WhenSaved(() => links.Remove(link));
        return null;
    }

    ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_ACK? Cancel(Player player, ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_REQ request)
    {
        var link = Mine(player);
        links.Remove(link);
        player.Send(new ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_ACK());
        link.OtherThan(player).Send(new ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_NOT());
        return null;
    }

    Link? Find(Player player) => links.Find(link => link.Asking == player || link.Target == player);

    Link Mine(Player player) => Find(player) ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_NOT_EXIST_LINK_INFO);

    void End(Link link)
    {
        links.Remove(link);
        link.Tell(new ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_NOT());
    }

    static bool IsOfStore(Player player) => player.Peek<AccountOrigin>().Publisher == ZVM_PUBLISHER_TYPE.NPT_STEAM;

    static ZVMAccountLinkUserProfile Profile(Player player)
    {
        var goods = player.User.m_InventoryData;
        return new()
        {
            commonProfile = People.Card(player),
            publisherType = player.Peek<AccountOrigin>().Publisher,
            creditCount = goods.GetCountMiscItem(ZVMMain.IMI_CREDIT),
            zeroduzeCount = goods.GetCountMiscItem(ZVMMain.IMI_ZERODUZE),
            cashCount = goods.GetCountMiscItem(ZVMMain.IMI_QUARTZ),
            medalCount = goods.GetCountMiscItem(ZVMMain.IMI_PACKAGE_MEDAL),
        };
    }

    sealed record Link(Player Asking, Player Target, string Code, DateTime EndsAt)
    {
        public int TriesLeft { get; set; } = Tries;

        /// <summary>The code was typed on the other device.</summary>
        public bool IsProven { get; set; }

        public Player OtherThan(Player player) => player == Asking ? Target : Asking;

        public void Tell(ISerializable notice)
        {
            Asking.Send(notice);
            Target.Send(notice);
        }
    }
}
