using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;

namespace Skyline.Content.Heroes.Gromdar;

/// <summary>The giant docker, who crosses the city in leaps.</summary>
public sealed class GromdarDefinition : CharacterDefinition
{
    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("gromdar_default", static () => new GromdarDesign()),
        new("gromdar_football", static () => new GromdarDesign(isInJersey: true)),
    ];

    public override ModelDetail Detail => ModelDetail.Hero;

    public override AnimationSet CreateAnimations(CommonAnimations common)
    {
        return common.Extend("Gromdar", PersonalityClips.HeavyIdle, PersonalityClips.HeavyWalk, PersonalityClips.HeavyRun);
    }
}
