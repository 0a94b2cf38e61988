using System.Collections;
using System.Numerics;

namespace Veltrane.Client;

// Going into rooms, and from one to the next.
public sealed partial class ZVCUIOffice
{
    const int Lounge = 1;
    const int GuestsAtOnce = 4;
    const float SecondsOfFade = 0.1f;
    const float LongestFade = 3;
    const string Receptionist = "ab_unit_office_sd@UNIT_OFFICE_SD_NPC_LOBBY";
    const string ReceptionistFigure = "AB_UNIT_SD_SPINE_ZVM_UNIT_OFFICE_DUV_VOVO";
    const string ReceptionistHabits = "OFFICE_BT_IDLE";

    static readonly Vector3 ReceptionistPlace = new(700, 0, 0);

    readonly List<ZVCASUIUnitIllust> m_lstNPCIllust = [];
    bool isMoving;

    /// <summary>
    /// Fills the lounge once while the loading screen still hides it. What its people, their habits and tables need is there then, and the
    /// player walks in without a wait.
    /// </summary>
    public void Preload()
    {
        if (User?.OfficeData is { IsVisiting: false } office && office.GetOfficeRoom(Lounge) is { } record)
        {
            m_OfficeBuilding.SetRoomData(new(record), office.RandomVisitors);
            AddReceptionist();
            m_OfficeBuilding.CleanUp();
        }
    }

    /// <summary>Opens one of the player's own rooms.</summary>
    public void Open(int roomID)
    {
        if (ZVMOfficeRoomTemplet.Find(roomID) is { } room)
        {
            CleanupRooms();
            Enter(room);
            UIOpened();
        }
    }

    /// <summary>Opens a room in a host's house.</summary>
    public void Open(long uid, int roomID)
    {
        if (User?.OfficeData.GetFriendRoom(uid, roomID) is null)
        {
            Log.Error("Office room not unlocked");
            Prompts.Tell("SI_DP_OFFICE_FRIEND_CANNOT_VISIT", GoHome);
            return;
        }

        CleanupRooms();
        OpenFriendRoom(uid, roomID);
        UIOpened();
    }

    /// <summary>Goes to a room behind a short fade.</summary>
    public void MoveToRoom(int roomID)
    {
        if (!isMoving && roomID != RoomID && ZVMOfficeRoomTemplet.Find(roomID) is { } room)
        {
            StartRoutine(MoveRoomProcess(room));
        }
    }

    /// <summary>What covers the office in the middle of a fade ends the way to the next room.</summary>
    protected override void OnDeactivated() => isMoving = false;

    static void GoHome() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);

    IEnumerator MoveRoomProcess(ZVMOfficeRoomTemplet room)
    {
        isMoving = true;
        ZVCUIFadeInOut.FadeOut(SecondsOfFade, fTimeOutForFadeOut: LongestFade);
        while (!ZVCUIFadeInOut.IsFinshed())
        {
            yield return null;
        }

        isMoving = false;
        var host = CurrentVisitUID;
        CleanupRooms();
        if (host > 0 && !room.IsFacility)
        {
            OpenFriendRoom(host, room.ID);
        }
        else
        {
            Enter(room);
        }

        ZVCUIFadeInOut.FadeIn(SecondsOfFade);
    }

    void Enter(ZVMOfficeRoomTemplet room)
    {
        if (room.IsFacility)
        {
            OpenFacility(room);
        }
        else
        {
            OpenRoom(room);
        }
    }

    void OpenRoom(ZVMOfficeRoomTemplet room)
    {
        if (User?.OfficeData is not { } office)
        {
            Log.Error("Office data not set");
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_GAME_LOAD_FAILED, GoHome);
            return;
        }

        if (office.GetOfficeRoom(room.ID) is not { } record)
        {
            Log.Error("Office room not unlocked");
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_OFFICE_NOT_OPEND_ROOM, GoHome);
            return;
        }

        LoadNPCSpineIllust(room.Type);
        m_lstVisitor = room.ID == Lounge ? [.. office.GetRandomVisitor(GuestsAtOnce)] : [];
        ShowRoom(room, new(record));
        if (room.ID == Lounge)
        {
            AddReceptionist();
        }

        ChangeMode(Mode.Normal);
        ZVCTutorialManager.TutorialRequired(TutorialPoint.OfficeRoom);
    }

    void AddReceptionist() => m_OfficeBuilding.AddNPC(Receptionist, ReceptionistFigure, ReceptionistHabits, ReceptionistPlace);

    void OpenFriendRoom(long uid, int roomID)
    {
        if (ZVMOfficeRoomTemplet.Find(roomID) is { } room)
        {
            CloseNPCSpineIllust();
            m_lstVisitor = [];
            ShowRoom(room, new(User?.OfficeData.GetFriendRoom(uid, roomID), uid));
            ChangeMode(Mode.Visit);
        }
    }

    void ShowRoom(ZVMOfficeRoomTemplet room, ZVCOfficeRoomData data)
    {
        (m_currentRoomTemplet, m_currentRoom) = (room, data);
        m_OfficeBuilding.CleanUp();
        Place(m_OfficeBuilding.Object);
        m_OfficeBuilding.SetRoomData(data, m_lstVisitor);
        PointCamera(m_OfficeBuilding);
    }

    void OpenFacility(ZVMOfficeRoomTemplet room)
    {
        // The lab is no dormitory, and plays none of its music.
        (m_currentRoomTemplet, m_currentRoom, m_ZVCUIOfficeFacility) = (room, null, ZVCOfficeFacility.GetInstance(room));
        if (m_ZVCUIOfficeFacility is not { } facility)
        {
            Log.Error($"Facility load failed! ID : {room.ID}, resource : {room.FacilityPrefab}");
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_OFFICE_ROOM_NOT_FOUND, GoHome);
            return;
        }

        Place(facility.Object);
        facility.CalculateRoomSize();
        LoadNPCSpineIllust(room.Type);
        PointCamera(facility);
        ChangeMode(Mode.Facility);
        ZVCTutorialManager.TutorialRequired(
            room.Type switch
            {
                ZVMOfficeRoomTemplet.RoomType.Lab => TutorialPoint.OfficeLab,
                ZVMOfficeRoomTemplet.RoomType.Forge => TutorialPoint.OfficeFactory,
                ZVMOfficeRoomTemplet.RoomType.Hangar => TutorialPoint.OfficeHangar,
                ZVMOfficeRoomTemplet.RoomType.CEO => TutorialPoint.OfficeCEO,
                _ => TutorialPoint.OfficeZevozedadi,
            }
        );
    }

    static void Place(SceneObject room)
    {
        room.SetParent(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIMidCanvas), keepWorld: false);
        room.Position = new Vector3(0, 0, 1000);
        room.LocalScale = Vector3.One;
        room.Show();
    }

    /// <summary>Leaves room for the character that stands beside the room.</summary>
    void PointCamera(ZVCOfficeBuildingBase room)
    {
        room.SetCameraOffset(room is ZVCOfficeFacility && m_lstNPCIllust.Count > 0 ? m_rtNPCRoot.Size.X : 0);
        room.SetCamera();
    }

    void LoadNPCSpineIllust(ZVMOfficeRoomTemplet.RoomType type)
    {
        CloseNPCSpineIllust();
        foreach (var info in m_lstNPCInfo.Where(info => info.Type == type))
        {
            var name = ZVMAssetName.ParseBundleName(info.BundleName, info.BundleName);
            if (ZVCResourceUtility.OpenSpineIllust(name.m_BundleName, name.m_AssetName) is not { } figure)
            {
                continue;
            }

            figure.GetRectTransform()?.GetComponentBelow<ZVCUINPCBase>(withInactive: true)?.Init(bUseIdleAnimation: true);
            figure.SetParent(m_rtNPCRoot, worldPositionStays: false);
            figure.SetAnchoredPosition(info.Offset);
            m_lstNPCIllust.Add(figure);
        }
    }

    void CloseNPCSpineIllust()
    {
        m_lstNPCIllust.ForEach(static figure => figure.Unload());
        m_lstNPCIllust.Clear();
    }

    void CleanupRooms()
    {
        m_OfficeBuilding.CleanUp();
        m_OfficeBuilding.Object.Hide();
        m_ZVCUIOfficeFacility?.CleanUp();
        m_ZVCUIOfficeFacility?.Object.Destroy();
        m_ZVCUIOfficeFacility = null;
    }

    void CleanUp()
    {
        m_OfficeBuilding.Object.SetParent(Object, keepWorld: false);
        CleanupRooms();
        CloseNPCSpineIllust();
        isMoving = false;
    }
}
