using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

public static class DiveTexts
{
    extension(ZVMDiveTemplet dive)
    {
        public string Get_STAGE_NAME() => GetString(dive.StageName);

        public string Get_STAGE_NAME_SUB() => GetString(dive.StageNameSub);
    }

    extension(ZVMDiveArtifactTemplet artifact)
    {
        public string ArtifactName_Translated => GetString(artifact.ArtifactName);
        public string ArtifactMiscDesc_1_Translated => artifact.BattleConditionTemplet.WithNumbers(GetString(artifact.ArtifactMiscDesc_1));
        public string ArtifactMiscDesc_2_Translated => artifact.BattleConditionTemplet.WithNumbers(GetString(artifact.ArtifactMiscDesc_2));
    }
}
