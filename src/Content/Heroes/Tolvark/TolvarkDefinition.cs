using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;

namespace Skyline.Content.Heroes.Tolvark;

/// <summary>The armoured diver, who hovers on jets.</summary>
public sealed class TolvarkDefinition : CharacterDefinition
{
    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("tolvark_default", static () => new TolvarkDesign()),
        new("tolvark_gold", static () => new TolvarkDivingSuitDesign()),
    ];

    public override ModelDetail Detail => ModelDetail.Hero;

    public override AnimationSet CreateAnimations(CommonAnimations common)
    {
        var traversal = new TraversalAnimations(common.Clips);
        return traversal.AddJets(common.Extend("Tolvark", PersonalityClips.ArmouredIdle, PersonalityClips.HeavyWalk));
    }
}
