/*
 * Builds one animation set per hero on top of the common set and hands them out by name. The
 * constructor does all the work: Own creates and registers a set with the hero's idle and gait,
 * then TraversalAnimations adds the moves that hero needs.
 */
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Clips;

/// <summary>Each hero's animation set by name: the common moves, a personal idle and gait, and traversal.</summary>
public sealed class HeroAnimations
{
    private readonly CommonAnimations _common;
    private readonly Dictionary<string, AnimationSet> _sets = [];

    public HeroAnimations(ClipLibrary clips, CommonAnimations common)
    {
        _common = common;
        var ways = new TraversalAnimations(clips);
        ways.AddWalls(ways.AddStrands(Own("Velkar", Walking.Idle)));
        ways.AddJets(Own("Tolvark", Manners.ArmouredIdle, Manners.HeavyWalk));
        Own("Gromdar", Manners.HeavyIdle, Manners.HeavyWalk, Manners.HeavyRun);
        ways.AddWalls(Own("Quillon", Manners.SpringyIdle)).On("Dash", clips[Walking.Sprint]);
        ways.AddWings(ways.AddWalls(Own("Valdric", Manners.ProudIdle)));
        Own("Ylvra", Manners.GracefulIdle, Manners.GracefulWalk);
    }

    public IEnumerable<AnimationSet> All => _sets.Values;

    public AnimationSet this[string hero] => _sets.TryGetValue(hero, out var set)
        ? set
        : throw new ArgumentException($"There are no animations for the hero '{hero}'; there are {string.Join(", ", _sets.Keys)}.");

    /// <summary>
    /// A walk or run left null falls back to the common one in GaitsFrom. Registering the same name
    /// twice throws.
    /// </summary>
    private AnimationSet Own(string hero, IClipPlan idle, IClipPlan? walk = null, IClipPlan? run = null)
    {
        var set = new AnimationSet(hero, _common.Set);
        _sets.Add(hero, set);
        // The condition leaves guarding, crouching and falling to the common stances. The set is
        // already registered, which works because Stand changes it in place.
        return set.Stand(new Stance(
            _common.GaitsFrom(idle, walk, run),
            static a => a.GetInt("IdleStyleId") != CommonAnimations.GuardIdle && !a.GetBool("IsCrouch") && !a.GetBool("Falling")));
    }
}
