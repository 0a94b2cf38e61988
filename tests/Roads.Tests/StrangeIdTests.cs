/*
 * Puts ids that are in no table into a player's record and walks through the screens to see that
 * none of them throws. Signing in again brings a real join message, which is caught, filled by
 * reflection and handed to the client's handler a second time. AddStrangers finds the lists and
 * maps, Stranger makes a record for them, and IdOf and IsRecord decide which types can be filled.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Veltrane.Roads.Tests;

public sealed class StrangeIdTests
{
    const int NoSuchId = 987_654;

    static readonly (ZVM_SCEN_ID Scene, string[] Tabs)[] places =
    [
        (ZVM_SCEN_ID.NSI_UNIT_LIST, ["Ships", "Operators", "Trophies"]),
        (ZVM_SCEN_ID.NSI_INVENTORY, ["EquipmentTab"]),
        (ZVM_SCEN_ID.NSI_TEAM, []),
        (ZVM_SCEN_ID.NSI_BASE, []),
        (ZVM_SCEN_ID.NSI_CONTRACT, []),
        (ZVM_SCEN_ID.NSI_OPERATION, []),
        (ZVM_SCEN_ID.NSI_SHOP, []),
        (ZVM_SCEN_ID.NSI_HOME, ["Missions"]),
    ];

    [Fact]
    public Task A_record_full_of_ids_that_no_table_has_spoils_no_screen() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                var (joins, thrown) = (new ConcurrentQueue<ISerializable>(), new ConcurrentQueue<string>());
                Connection.Received += (_, message) => joins.Enqueue(message);
                road.SignInAgain();
                var join = joins.OfType<ZVMPacket_JOIN_LOBBY_ACK>().Last();
                AddStrangers(join, depth: 3);

                // They may be logged, by their id, but nothing may end there.
                road.AllowError($"{NoSuchId}");
                // Listening starts after the sign-in, so only what is logged from the spoilt
                // message on is judged.
                EngineLog.Logged += (message, _, _) => thrown.Enqueue(message);
                // From here on the client's record differs from the server's on purpose.
                road.ChecksRecord = false;
                ZVCPacketHandlersLobby.OnRecv(join);
                foreach (var (scene, tabs) in places)
                {
                    road.GoToScene(scene);
                    Array.ForEach(tabs, road.Click);
                }

                Assert.DoesNotContain(thrown, static message => message.Contains("Exception"));
                // Shows that the strangers did reach the army; had they been dropped on the way,
                // the screens would prove nothing.
                Assert.Contains(NoSuchId, road.User.m_ArmyData.m_dicMyUnit);
            }
        );

    /// <summary>One into each list and map of the record.</summary>
    static void AddStrangers(object record, int depth)
    {
        // Fields that are null match no case below and are passed over.
        foreach (var part in FieldsOf(record.GetType()).Select(field => field.GetValue(record)))
        {
            switch (part)
            {
                case IDictionary map
                    when map.GetType().GetGenericArguments() is [var keys, var type] && IdOf(keys) is { } key && IsRecord(type):
                    map[key] = Stranger(type);
                    break;
                case IList list when list.GetType().GetGenericArguments() is [var type] && IsRecord(type):
                    list.Add(Stranger(type));
                    break;
                // Takes lists and sets of plain ids, which the case above leaves because int is no
                // record. Arrays offer the same interface but throw on Add.
                case ICollection<int> ids and not Array:
                    ids.Add(NoSuchId);
                    break;
                // With a depth of 3, records up to three levels below the message are entered; at
                // 0 lists are still filled, but nothing further is opened.
                case ISerializable inner when depth > 0:
                    AddStrangers(inner, depth - 1);
                    break;
            }
        }
    }

    static object Stranger(Type type)
    {
        var record = Activator.CreateInstance(type)!;
        foreach (var field in FieldsOf(type).Where(static field => field.Name.Contains("id", StringComparison.OrdinalIgnoreCase)))
        {
            if (IdOf(field.FieldType) is { } id)
            {
                field.SetValue(record, id);
            }
        }

        return record;
    }

    /// <summary>
    /// The cast matters: a map with long keys refuses a boxed int. Null marks a type that cannot
    /// hold the id.
    /// </summary>
    static object? IdOf(Type type) =>
        type == typeof(int) ? NoSuchId
        : type == typeof(long) ? (long)NoSuchId
        : null;

    /// <summary>
    /// The public constructor without parameters is what Activator needs in Stranger.
    /// </summary>
    static bool IsRecord(Type type) => type.IsAssignableTo(typeof(ISerializable)) && type.GetConstructor([]) is not null;

    static IEnumerable<FieldInfo> FieldsOf(Type type) =>
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);
}
