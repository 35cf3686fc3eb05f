using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;

namespace Skyline.Content.Heroes.Valdric;

/// <summary>The mountain rescuer, who glides on sailcloth wings.</summary>
public sealed class ValdricDefinition : CharacterDefinition
{
    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("valdric_default", static () => new ValdricDesign()),
    ];

    public override ModelDetail Detail => ModelDetail.Hero;

    public override AnimationSet CreateAnimations(CommonAnimations common)
    {
        var traversal = new TraversalAnimations(common.Clips);
        return traversal.AddWings(traversal.AddWalls(common.Extend("Valdric", PersonalityClips.ProudIdle)));
    }
}
