namespace Veltrane.LocalServer;

// What master and staff decide.
public sealed partial class Guilds
{
    void AnswerManagement() { }
}
