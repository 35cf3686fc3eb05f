using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;

namespace Skyline.Content.Heroes.Ylvra;

/// <summary>The stage magician, who swings on silk ribbons.</summary>
public sealed class YlvraDefinition : CharacterDefinition
{
    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("ylvra_default", static () => new YlvraDesign()),
    ];

    public override ModelDetail Detail => ModelDetail.Hero;

    public override AnimationSet CreateAnimations(CommonAnimations common)
    {
        return common.Extend("Ylvra", PersonalityClips.GracefulIdle, PersonalityClips.GracefulWalk);
    }
}
