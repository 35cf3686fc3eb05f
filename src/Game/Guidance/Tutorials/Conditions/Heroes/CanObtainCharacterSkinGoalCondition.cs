using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skins;

namespace Skyline.Guidance.Tutorials.Conditions.Heroes;

/// <summary>Holds while a free skin whose goal is met waits to be taken.</summary>
public sealed class CanObtainCharacterSkinGoalCondition : TutorialCondition
{
    private ICharacterProvider _characters = null!;
    private ICharacterSkinUnlockerSetProvider _unlockers = null!;

    [Inject]
    public void Construct(ICharacterProvider characters, ICharacterSkinUnlockerSetProvider unlockers)
    {
        _characters = characters;
        _unlockers = unlockers;
    }

    protected override bool Check()
    {
        var unlockers = _unlockers.Get();
        return _characters.GetAll().SelectMany(static hero => hero.GetNotObtainedSkins())
            .Any(skin => skin.Price.IsZero && unlockers.FindUnlocker(skin.Id) is CharacterSkinGoalUnlocker { CanUnlock: true });
    }
}
