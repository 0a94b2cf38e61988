/*
 * Keeps the publisher's program in step with the list of registered pushes. ReserveLocalPush and
 * CancelLocalPush take that list, change the entry of one group and give the result to Replace.
 */
using System.Globalization;

namespace Veltrane.Client;

public sealed partial class ZVCPMPirrek
{
    /// <summary>
    /// Hands the notifications to the publisher's program. That knows no groups, so each change clears all and adds again those to come.
    /// </summary>
    public sealed class PushPirrek : ZVCPMPush
    {
        public override void Init() { }

        public override void ClearAllLocalPush()
        {
            // Goes through the groups by their numeric value, MAX included, so a group outside
            // this range would keep its registered time.
            for (var group = ZVC_GAME_OPTION_ALARM_GROUP.ALLOW_ALL_ALARM; group <= ZVC_GAME_OPTION_ALARM_GROUP.MAX; group++)
            {
                ClearRegistedNotifyTime(group);
            }

            ClearAllLocalPushImpl();
        }

        protected override bool ReserveLocalPush(DateTime newUtcTime, ZVC_GAME_OPTION_ALARM_GROUP evtType)
        {
            var pushes = GetAllRegisteredPush();
            var push = new LocalPushData(evtType, newUtcTime);
            // A group has one push: a new time overwrites the entry at its index, and -1 for none
            // found leads to Add.
            if (pushes.FindIndex(one => one.eventType == evtType) is >= 0 and var index)
            {
                pushes[index] = push;
            }
            else
            {
                pushes.Add(push);
            }

            Replace(pushes);
            return true;
        }

        protected override void CancelLocalPush(ZVC_GAME_OPTION_ALARM_GROUP evtType)
        {
            var pushes = GetAllRegisteredPush();
            // If the group had no push, the program's notifications are left alone.
            if (pushes.RemoveAll(one => one.eventType == evtType) > 0)
            {
                Replace(pushes);
            }
        }

        static void Replace(List<LocalPushData> pushes)
        {
            // Clearing has to come first, or it would delete the pushes just added.
            ClearAllLocalPushImpl();
            pushes.ForEach(RegisterLocalPushImpl);
        }

        static void ClearAllLocalPushImpl()
        {
            Log.Debug("Delete All Push");
            GQSDK.Instance.clearLocalNotifications();
        }

        static void RegisterLocalPushImpl(LocalPushData push)
        {
            var (type, utc) = push;
            // Marking the time as UTC makes sure that it is shifted: at UTC+9, 18:30 becomes 03:30
            // on the next day, passed on as "03" and "30". A value marked as local would stay
            // unshifted.
            var local = DateTime.SpecifyKind(utc, DateTimeKind.Utc).ToLocalTime();
            var (title, text) = (GetLocalPushTitle(type), GetLocalPushText(type));
            Log.Debug($"Try Local Push : {type} / Utc {utc} Local {local}, Title {title} Message {text}");
            // Seconds are cut off, so 18:30:59 is handed over as 18:30.
            GQSDK.Instance.doAddLocalPush(title, text, Format("yyyyMMdd"), Format("HH"), Format("mm"));

            string Format(string part) => local.ToString(part, CultureInfo.InvariantCulture);
        }
    }
}
