using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Each hero's animation set by name: the common moves, a personal idle and gait, and traversal.</summary>
public sealed class HeroAnimations
{
    private readonly CommonAnimations _common;
    private readonly Dictionary<string, AnimationSet> _sets = [];

    public HeroAnimations(ClipLibrary clips, CommonAnimations common)
    {
        _common = common;
        var ways = new TraversalAnimations(clips);
        ways.AddWalls(ways.AddSwinging(Own("Velkar", LocomotionClips.Idle)));
        ways.AddJets(Own("Tolvark", PersonalityClips.ArmouredIdle, PersonalityClips.HeavyWalk));
        Own("Gromdar", PersonalityClips.HeavyIdle, PersonalityClips.HeavyWalk, PersonalityClips.HeavyRun);
        ways.AddWalls(Own("Quillon", PersonalityClips.SpringyIdle)).On("Dash", clips[LocomotionClips.Sprint]);
        ways.AddWings(ways.AddWalls(Own("Valdric", PersonalityClips.ProudIdle)));
        Own("Ylvra", PersonalityClips.GracefulIdle, PersonalityClips.GracefulWalk);
    }

    public IEnumerable<AnimationSet> All => _sets.Values;

    public AnimationSet this[string hero] => _sets.TryGetValue(hero, out var set)
        ? set
        : throw new ArgumentException($"There are no animations for the hero '{hero}'; there are {string.Join(", ", _sets.Keys)}.");

    private AnimationSet Own(string hero, IClipSource idle, IClipSource? walk = null, IClipSource? run = null)
    {
        var set = new AnimationSet(hero, _common.Set);
        _sets.Add(hero, set);
        return set.AddStance(new Stance(
            _common.GaitsFrom(idle, walk, run),
            static a => a.GetInt("IdleStyleId") != CommonAnimations.GuardIdle && !a.GetBool("IsCrouch") && !a.GetBool("Falling")));
    }
}
