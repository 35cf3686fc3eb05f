namespace Skyline.Engine.Animation;

/// <summary>
/// Everything a kind of character can do: its stances, of which the first that holds is shown, and the actions of its triggers.
/// A set can stand on a common one and add to it or replace parts of it.
/// </summary>
public sealed class AnimationSet
{
    private readonly List<Stance> _stances = [];
    private readonly Dictionary<int, TriggerVariants> _triggers = [];

    public AnimationSet(string name, AnimationSet? common = null)
    {
        Name = name;
        if (common is not null)
        {
            (PaceParameter, Brake) = (common.PaceParameter, common.Brake);
            _stances.AddRange(common._stances);
            foreach (var (id, variants) in common._triggers)
            {
                _triggers[id] = new TriggerVariants(variants);
            }
        }
    }

    public string Name { get; }

    /// <summary>All trigger variants of the set.</summary>
    public IEnumerable<(string Trigger, int Variant, AnimatorAction? Action)> Actions =>
        from trigger in _triggers.Values from variant in trigger.Actions select (trigger.Name, variant.Key, variant.Value);

    internal List<Stance> Stances => _stances;

    /// <summary>The parameter that must not be 0 for the body to use its legs; none if they always follow its way.</summary>
    internal int? PaceParameter { get; private set; }

    /// <summary>The pace that a parameter of 1 shows on a body that stays in place.</summary>
    /// <summary>What a runner does who stops within a step or two.</summary>
    internal AnimatorAction? Brake { get; private set; }

    /// <summary>
    /// Names the parameter that sets the legs moving. While it is 0 the body stands, however it is carried;
    /// so does a body that something holds up.
    /// </summary>
    public AnimationSet PaceBy(string parameter)
    {
        PaceParameter = Animator.IdOf(parameter);
        return this;
    }

    /// <summary>Lets a runner who is stopped within a step or two catch himself.</summary>
    public AnimationSet BrakeBy(AnimatorAction action)
    {
        Brake = action;
        return this;
    }

    /// <summary>Adds a stance that is asked before all that the set has so far.</summary>
    public AnimationSet Stand(Stance stance)
    {
        _stances.Insert(0, stance);
        return this;
    }

    /// <summary>
    /// Lets a variant of a trigger play an action; without one it leads back to the stance.
    /// Which variant plays is read from the parameter that bears the trigger's name and "Id".
    /// </summary>
    public AnimationSet On(string trigger, int variant, AnimatorAction? action)
    {
        Of(trigger).Actions[variant] = action;
        return this;
    }

    /// <inheritdoc cref="On(string, int, AnimatorAction?)"/>
    public AnimationSet On(string trigger, params ReadOnlySpan<AnimatorAction> variants)
    {
        for (var i = 0; i < variants.Length; i++)
        {
            On(trigger, i, variants[i]);
        }

        return this;
    }

    /// <summary>Names the parameter that tells a trigger's variant where it does not follow from the trigger's name.</summary>
    public AnimationSet VariantsBy(string trigger, string parameter)
    {
        Of(trigger).Parameter = Animator.IdOf(parameter);
        return this;
    }

    internal TriggerVariants? Find(int trigger) => _triggers.GetValueOrDefault(trigger);

    private TriggerVariants Of(string trigger)
    {
        var id = Animator.IdOf(trigger);
        if (!_triggers.TryGetValue(id, out var variants))
        {
            _triggers[id] = variants = new TriggerVariants(trigger);
        }

        return variants;
    }
}

/// <summary>The actions of one trigger by variant.</summary>
internal sealed class TriggerVariants(string name)
{
    public TriggerVariants(TriggerVariants other) : this(other.Name)
    {
        Parameter = other.Parameter;
        Actions = new SortedDictionary<int, AnimatorAction?>(other.Actions);
    }

    public string Name { get; } = name;

    public int Parameter { get; set; } = Animator.IdOf(name + "Id");

    public SortedDictionary<int, AnimatorAction?> Actions { get; } = [];

    /// <summary>The asked variant, or the first where there is none of that number.</summary>
    public AnimatorAction? this[int variant] => Actions.TryGetValue(variant, out var action) ? action : Actions.Values.FirstOrDefault();
}
