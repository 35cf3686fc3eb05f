using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Guidance.Tutorials.Conditions.Heroes;

/// <summary>Holds once some hero owns a second skin.</summary>
public sealed class HasNonDefaultSkinCondition : TutorialCondition
{
    private ICharacterProvider _characters = null!;

    [Inject]
    public void Construct(ICharacterProvider characters) => _characters = characters;

    protected override bool Check() => _characters.GetObtained().Any(static hero => hero.SkinSet.Skins.Count > 1);
}
