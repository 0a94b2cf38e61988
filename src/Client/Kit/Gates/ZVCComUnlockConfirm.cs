using System.Globalization;

namespace Veltrane.Client;

/// <summary>Shows a part of a layout only to players who have come far enough. It decides each time that it comes into sight.</summary>
public sealed class ZVCComUnlockConfirm : Component
{
    public List<UnlockCondition>? m_unlockCondition;

    /// <summary>Shows its object while a condition fails. Not with target objects.</summary>
    public bool m_applyAsDeactivator;

    public bool m_setTargetObject;
    public List<SceneObject> m_objActiveWhenConfirmed = [];
    public List<SceneObject> m_objActiveWhenDenied = [];
    public bool m_ignoreSuperUser;

    public bool IsActivated()
    {
        if (m_unlockCondition is null || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return Object.ActiveSelf;
        }

        var holds = m_unlockCondition.TrueForAll(one => ZVMContentUnlockManager.IsContentUnlocked(user, one.ToInfo(), m_ignoreSuperUser));
        return holds ^ (m_applyAsDeactivator && !m_setTargetObject);
    }

    protected override void OnActivated() =>
        Gate.Switch(IsActivated(), m_setTargetObject ? null : Object, m_objActiveWhenConfirmed, m_objActiveWhenDenied);

    [LayoutRecord]
    public sealed class UnlockCondition
    {
        public STAGE_UNLOCK_REQ_TYPE reqType;
        public int reqValue;
        public string reqValueStr = "";

        internal UnlockInfo ToInfo() =>
            UnlockInfo.IsDateTimeData(reqType)
                ? new(reqType, reqValue, DateTime.TryParse(reqValueStr, CultureInfo.InvariantCulture, out var date) ? date : default)
                : new(reqType, reqValue, reqValueStr);
    }
}
