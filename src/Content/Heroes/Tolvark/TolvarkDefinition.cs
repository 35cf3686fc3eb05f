using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Heroes.Tolvark;

/// <summary>The armoured diver, who hovers on jets.</summary>
public sealed class TolvarkDefinition : CharacterDefinition
{
    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("tolvark_default", static () => new TolvarkDesign()),
        new("tolvark_gold", static () => new TolvarkDesign(Color.Hex(0xE4B850), Color.Hex(0xB08434), Color.Hex(0x7A2E3A))),
    ];

    public override ModelDetail Detail => ModelDetail.Hero;

    public override AnimationSet CreateAnimations(CommonAnimations common)
    {
        var traversal = new TraversalAnimations(common.Clips);
        return traversal.AddJets(common.Extend("Tolvark", PersonalityClips.ArmouredIdle, PersonalityClips.HeavyWalk));
    }
}
