namespace Veltrane.Client;

// The options that the server keeps with the account.
public sealed partial class ZVCGameOptionData
{
    public bool ActionCamera => m_DataSt.m_bActionCamera;

    public bool TrackCamera => m_DataSt.m_bTrackCamera;

    public bool ViewSkillCutIn => m_DataSt.m_bViewSkillCutIn;

    public ZVM_GAME_AUTO_RESPAWN_TYPE PvPAutoRespawn => m_DataSt.m_bUsePvPAutoRespawn;

    public bool AutSyncFriendDeck => m_DataSt.m_bAutoSyncFriendDeck;

    public PrivatePvpInvitation ePrivatePvpInviteOption
    {
        get => m_DataSt.m_ePrivatePvpInviteOption;
        set => (m_DataSt.m_ePrivatePvpInviteOption, ChangedPrivatePvpInvite) = (value, true);
    }

    /// <summary>The server has answered: nothing is left to send.</summary>
    public void ConfirmServerOption() => ChangedServerOption = false;

    /// <inheritdoc cref="ConfirmServerOption"/>
    public void ConfirmPrivatePvpInvite(PrivatePvpInvitation value) =>
        (m_DataSt.m_ePrivatePvpInviteOption, ChangedPrivatePvpInvite) = (value, false);

    /// <param name="bForce">The value comes from the server and is not sent back.</param>
    public void SetUseActionCamera(bool bUse, bool bForce = false) => ChangeOfServer(ref m_DataSt.m_bActionCamera, bUse, bForce);

    /// <inheritdoc cref="SetUseActionCamera"/>
    public void SetUseTrackCamera(bool bUse, bool bForce = false) => ChangeOfServer(ref m_DataSt.m_bTrackCamera, bUse, bForce);

    /// <inheritdoc cref="SetUseActionCamera"/>
    public void SetViewSkillCutIn(bool bView, bool bForce = false) => ChangeOfServer(ref m_DataSt.m_bViewSkillCutIn, bView, bForce);

    /// <inheritdoc cref="SetUseActionCamera"/>
    public void SetPvPAutoRespawn(ZVM_GAME_AUTO_RESPAWN_TYPE type, bool bForce = false) =>
        ChangeOfServer(ref m_DataSt.m_bUsePvPAutoRespawn, type, bForce);

    /// <inheritdoc cref="SetUseActionCamera"/>
    public void SetAutoSyncFriendDeck(bool bUse, bool bForce = false) => ChangeOfServer(ref m_DataSt.m_bAutoSyncFriendDeck, bUse, bForce);

    /// <summary>At every join. Alarms are stored on the device, for each account apart.</summary>
    public void LoadAccountLocal(ZVMUserOption userOption)
    {
        m_DataSt.m_bActionCamera = userOption.m_bActionCamera;
        m_DataSt.m_bTrackCamera = userOption.m_bTrackCamera;
        m_DataSt.m_bViewSkillCutIn = userOption.m_bViewSkillCutIn;
        m_DataSt.m_bUsePvPAutoRespawn = userOption.m_bDefaultPvpAutoRespawn;
        m_DataSt.m_bAutoSyncFriendDeck = userOption.m_bAutoSyncFriendDeck;
        m_DataSt.m_ePrivatePvpInviteOption = userOption.privatePvpInvitation;
        var stored = StoredSettings.Store.GetString(GetAccountLocalSaveKey(AlarmsKey));
        if (stored.Length > 0)
        {
            ReadFlags(stored, m_DataSt.m_bAllowAlarms);
        }
        else if (ZVCPublisherModule.IsPirrekPublished())
        {
            Array.Fill(m_DataSt.m_bAllowAlarms, true);
        }
    }

    void ChangeOfServer<T>(ref T field, T value, bool bForce)
    {
        field = value;
        if (!bForce)
        {
            (m_bChanged, ChangedServerOption) = (true, true);
        }
    }
}
