namespace Veltrane.Client.Tests;

public sealed class AccountLinkTests
{
    const ZVM_ERROR_CODE NothingToCancel = ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_NOT_EXIST_LINK_INFO;
    const ZVM_ERROR_CODE WrongCode = ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_INVALID_PUBLISHER_CODE;

    readonly NotingAccountLinkHost host = new();

    public AccountLinkTests() => ZVCAccountLinkMgr.Host = host;

    [Fact]
    public void The_own_friend_code_is_refused_here_and_no_number_is_no_code()
    {
        ZVCAccountLinkMgr.Send_ZVMPacket_TESSAL_ACCOUNT_LINK_REQ("12x");
        Assert.Empty(host.Events);
        ZVCAccountLinkMgr.Send_ZVMPacket_TESSAL_ACCOUNT_LINK_REQ("77");
        Assert.Equal(["box NEC_FAIL_STEAM_LINK_INVALID_PUBLISHER_CODE"], host.Events);
    }

    [Fact]
    public void A_request_opens_the_way_to_the_code_until_it_is_cancelled()
    {
        ZVCAccountLinkMgr.OnRecv(new ZVMPacket_TESSAL_ACCOUNT_LINK_NOT { requestUserProfile = new ZVMAccountLinkUserProfile() });
        ZVCAccountLinkMgr.OpenPrivateLinkCodeInput();
        Assert.Equal(["close wait", "options", "input private"], host.Events);

        host.Events.Clear();
        ZVCAccountLinkMgr.OnRecv(new ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_ACK { errorCode = WrongCode });
        Assert.NotNull(ZVCAccountLinkMgr.m_requestUserProfile);
        ZVCAccountLinkMgr.OnRecv(new ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_ACK { errorCode = NothingToCancel });
        ZVCAccountLinkMgr.OpenPrivateLinkCodeInput();
        Assert.Null(ZVCAccountLinkMgr.m_requestUserProfile);
        Assert.Equal(["close wait", "close box", "close input", "close output", "close select", "close confirm", "options"], host.Events);
    }

    [Fact]
    public void A_wrong_code_leaves_the_input_open_and_success_ends_in_quitting()
    {
        ZVCAccountLinkMgr.OnRecv(new ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_ACK { errorCode = NothingToCancel });
        Assert.Empty(host.Events);
        ZVCAccountLinkMgr.OnRecv(new ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_ACK());
        ZVCAccountLinkMgr.OnRecv(new ZVMPacket_TESSAL_ACCOUNT_LINK_SUCCESS_NOT());
        Assert.Equal(["close input", "open wait", "close wait", "close confirm", "quit"], host.Events);
    }
}
