namespace Veltrane.Model;

/// <summary>The controls of practice battles and of developers.</summary>
public partial class ZVMGame
{
    public void PracticeBossStateChange(string stateName) => throw new NotImplementedException();

    public void PracticeHealEnable(bool value) => throw new NotImplementedException();

    public void PracticeFixedDamageEnable(bool value) => throw new NotImplementedException();

    public void DEV_HPReset(ZVM_TEAM_TYPE eZVM_TEAM_TYPE) => throw new NotImplementedException();

    public void DEV_SkillCoolTimeReset(ZVM_TEAM_TYPE eZVM_TEAM_TYPE) => throw new NotImplementedException();

    public void DEV_HyperSkillCoolTimeReset(ZVM_TEAM_TYPE eZVM_TEAM_TYPE) => throw new NotImplementedException();

    /// <summary>Kills the team's units, its main ship excepted.</summary>
    public void AllKill(ZVM_TEAM_TYPE eZVM_TEAM_TYPE) => throw new NotImplementedException();
}
