namespace Skyline.Engine.Animation;

/// <summary>
/// A character's animations: stances, of which the first whose condition holds plays, and actions started by triggers. A set can extend and
/// override a common one.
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
            SpeedParameter = common.SpeedParameter;
            StopAction = common.StopAction;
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

    /// <summary>The parameter that must be non-zero for gaits to play; if null they always follow the movement.</summary>
    internal int? SpeedParameter { get; private set; }

    /// <summary>Played when a running character stops abruptly.</summary>
    internal AnimatorAction? StopAction { get; private set; }

    /// <summary>
    /// Names the parameter that enables gaits. At 0 the character idles however it is moved, and so does one that is blocked.
    /// </summary>
    public AnimationSet WithSpeedParameter(string parameter)
    {
        SpeedParameter = Animator.HashName(parameter);
        return this;
    }

    /// <summary>Sets the action played when a running character stops abruptly.</summary>
    public AnimationSet WithStopAction(AnimatorAction action)
    {
        StopAction = action;
        return this;
    }

    /// <summary>Adds a stance with priority over the existing ones.</summary>
    public AnimationSet AddStance(Stance stance)
    {
        _stances.Insert(0, stance);
        return this;
    }

    /// <summary>
    /// Maps a trigger variant to an action; null returns to the stance. The variant is read from the parameter named after the trigger plus
    /// "Id".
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

    /// <summary>Overrides the name of the parameter that selects a trigger's variant.</summary>
    public AnimationSet WithVariantParameter(string trigger, string parameter)
    {
        Of(trigger).Parameter = Animator.HashName(parameter);
        return this;
    }

    internal TriggerVariants? Find(int trigger) => _triggers.GetValueOrDefault(trigger);

    private TriggerVariants Of(string trigger)
    {
        var id = Animator.HashName(trigger);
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

    public int Parameter { get; set; } = Animator.HashName(name + "Id");

    public SortedDictionary<int, AnimatorAction?> Actions { get; } = [];

    /// <summary>Falls back to the first variant for an unknown number.</summary>
    public AnimatorAction? this[int variant] => Actions.TryGetValue(variant, out var action) ? action : Actions.Values.FirstOrDefault();
}
