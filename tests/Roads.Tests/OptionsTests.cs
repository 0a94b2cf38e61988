/*
 * Drives the options screen as a player would and checks the effect outside it: a report that
 * arrives by mail, graphics settings that act at once, and controls that keep their state over a
 * new sign-in. Do plays a line of scripted steps, Visit opens a tab and records the state of its
 * controls, and ReceiveMail plays the mail server on a local port. Settings for the mail go into
 * the stored settings before the report is sent.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using MimeKit;
using static Veltrane.Client.ZVCReportManager.EmailSender;

namespace Veltrane.Roads.Tests;

public sealed class OptionsTests
{
    [Fact]
    public Task A_report_arrives_with_the_logs_and_without_a_server_the_player_is_told() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                // Port 0 lets the system pick a free one, which can be read from LocalEndpoint
                // once the listener has started.
                var listener = new TcpListener(IPAddress.Loopback, 0);
                listener.Start();
                // Runs beside the test, because accepting a connection blocks until the game sends
                // its report.
                var received = Task.Run(() => ReceiveMail(listener));
                StoredSettings.Store.SetString(HostSetting, "127.0.0.1");
                StoredSettings.Store.SetInt(PortSetting, ((IPEndPoint)listener.LocalEndpoint).Port);
                StoredSettings.Store.SetString(AddressSetting, "game@example.org");
                StoredSettings.Store.SetString(KeySetting, "notforthelog");
                StoredSettings.Store.SetString(InboxSetting + "GLOBAL", "reports@example.org");

                // Sending without a description is refused with a request to write one, so no mail
                // goes out yet and the receiver keeps waiting.
                Do(road, "click Options; click AccountTab; click Report; click Send; expect Please write*; click OK");
                Do(road, "fill Description Stuck; click Send; click OK; expect The report is on its way*; click OK");

                // Blocks until the game has closed its connection and the mail is parsed.
                using var mail = received.Result;
                Assert.Equal("reports@example.org", mail.To.Mailboxes.Single().Address);
                Assert.Contains("rookie", mail.Subject);
                Assert.EndsWith("Stuck", mail.TextBody?.Trim());
                Assert.NotEmpty(mail.Attachments);

                // From here nothing listens on the stored port, so the second report must fail.
                // The logged error is allowed beforehand, as it is expected.
                listener.Stop();
                road.AllowError("[Report] Exception Occurred");
                Do(
                    road,
                    "click Report; fill Description Again; click Send; click OK; expect The report could not be sent.; click OK; click Done"
                );
            }
        );

    [Fact]
    public Task A_reset_keeps_the_language_and_options_take_effect_at_once() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                var language = ZVCGameOptionData.LoadLanguageCode(ZVM_NATIONAL_CODE.NNC_END);
                var bloom = ZVCCamera.GetCamera()!.GetComponent<Bloom>()!;
                Do(road, "click Options; click GraphicTab; click Frames > Choice; click Quality > Plus; click OK; expect Best");
                Assert.Equal((60, true), (App.FrameRate, bloom.Enabled));
                // Four steps down lead from Best to Lowest. The frame rate falls from 60 to 30,
                // bloom goes off, and calm loops are held.
                Do(road, "click Quality > Minus; click Quality > Minus; click Quality > Minus; click Quality > Minus; expect Lowest");
                Assert.Equal((30, false, true), (App.FrameRate, bloom.Enabled, SkeletonGraphic.HoldsCalmLoops));
                Do(road, "click Reset all; click OK; click Done; expect no ZVCUIGameOption");
                // The reset brings back 60 frames, while the language is still the one read at the
                // start.
                Assert.Equal((60, language), (App.FrameRate, ZVCGameOptionData.LoadLanguageCode(ZVM_NATIONAL_CODE.NNC_END)));
            }
        );

    [Fact]
    public Task Every_switch_and_choice_is_found_as_it_was_left() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                string[] tabs = ["GameTab", "GraphicTab", "SoundTab"];
                // The first visit changes everything and returns the states it leaves behind; the
                // second, after reloading, only reads them. The two are compared tab by tab.
                var left = Array.ConvertAll(tabs, tab => Visit(road, tab, changesAll: true));

                // As at the next start: from the device, and then from the server.
                road.Game.GetGameOptionData().LoadLocal();
                road.SignInAgain();
                Assert.Equal(left, Array.ConvertAll(tabs, tab => Visit(road, tab, changesAll: false)));
            }
        );

    static void Do(Road road, string steps) => new RoadScript().Add(steps, nameof(OptionsTests)).Play(road);

    /// <returns>The controls and their states, as the tab is left.</returns>
    static List<string> Visit(Road road, string tab, bool changesAll)
    {
        Do(road, $"click Options; click {tab}");
        // Single also asserts that exactly one tab's content is active.
        var panel = road.Find<ZVCUIGameOption>()!.m_Contents.Single(static content => content.Object.IsActive).Object;
        var (switches, choices) = (panel.GetComponentsBelow<ZVCUIComToggle>(), panel.GetComponentsBelow<ZVCUIGameOptionMultiStateButton>());
        var before = States();
        if (changesAll)
        {
            switches.ForEach(one => Change(() => one.Select(!one.m_bChecked)));
            choices.ForEach(one => Change(one.m_Button.PointerClick.Invoke));
            // Every control must have moved: one that kept its state would give the same line
            // before and after, and the comparison below would then prove nothing about it.
            Assert.Empty(before.Intersect(States()));
        }

        // Read before Done, while the panel is still open.
        var left = States();
        Do(road, "click Done; expect no ZVCUIGameOption");
        return left;

        List<string> States() =>
            [
                .. switches.Select(static one => $"{one.Object.Parent!.Name} {one.m_bChecked}"),
                .. choices.Select(static one => $"{one.Object.Name} {one.GetValue()}"),
            ];

        // A question may pop up after a change; it is confirmed right away, or it would stand in
        // the way of the next control.
        void Change(Action change)
        {
            change();
            // What is costly is asked about first.
            if (ZVCPopupOKCancel.isOpen())
            {
                Do(road, "press Enter; expect no ZVCPopupOKCancel");
            }
        }
    }

    /// <summary>As little of a mail server as takes one mail.</summary>
    static MimeMessage ReceiveMail(TcpListener listener)
    {
        // In SMTP the server speaks first, so the greeting goes out before anything is read. Then
        // each command gets one answer by its first four letters, until the client closes the
        // connection and ReadLine returns null.
        using var client = listener.AcceptTcpClient();
        using var reader = new StreamReader(client.GetStream());
        using var writer = new StreamWriter(client.GetStream()) { AutoFlush = true, NewLine = "\r\n" };
        var data = new StringBuilder();
        writer.WriteLine("220 here");
        while (reader.ReadLine() is { } command)
        {
            if (command == "DATA")
            {
                writer.WriteLine("354 go on");
                // After DATA the lines are the mail itself, up to a line with a single dot. The
                // answer below then falls to the default, 250, which tells the client that the
                // mail was taken.
                while (reader.ReadLine() is { } line and not ".")
                {
                    // ReadLine strips the line ends, and the parser needs them back.
                    data.Append(line).Append("\r\n");
                }
            }

            // The hyphen in `250-here` says that another line follows; that second line offers the
            // sign-in method, which the client then uses with AUTH.
            writer.WriteLine(
                command[..4] switch
                {
                    "EHLO" => "250-here\r\n250 AUTH PLAIN",
                    "AUTH" => "235 welcome",
                    "QUIT" => "221 bye",
                    _ => "250 fine",
                }
            );
        }

        return MimeMessage.Load(new MemoryStream(Encoding.UTF8.GetBytes(data.ToString())));
    }
}
