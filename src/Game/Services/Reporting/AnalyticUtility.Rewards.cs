using Skyline.Engine.Core.Diagnostics;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Services.Reporting;

/// <summary>Composes the values of analytics events.</summary>
public static partial class AnalyticUtility
{
    public static string GetRewardString(IContent reward) => reward switch
    {
        ResourceContent { Resource: Cash cash } => $"Cash {cash.Amount}",
        SkillContent skill => $"Skill {skill.SkillId}",
        TemporarySkillContent skill => $"Skill {skill.SkillId}",
        CharacterContent hero => $"Character {hero.CharacterId}",
        TemporaryCharacterContent hero => $"Character {hero.CharacterId}",
        GadgetContent gadget => $"Gadget {gadget.GadgetId}",
        CharacterSkinContent skin => $"Skin {skin.CharacterSkinId}",
        CharacterSkinProgressionRewardContent skin => $"Skin {skin.CharacterSkinId}",
        _ => ReportUnknown(reward),
    };

    private static string ReportUnknown(IContent reward)
    {
        Log.Error($"The content type {reward.GetType().Name} is not supported");
        return "";
    }
}
