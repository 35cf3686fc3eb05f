using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework.Search;
using Skyline.Units;

namespace Skyline.Skills.Framework;

/// <summary>The model of an active skill.</summary>
public abstract class ActiveSkillModel : SkillModel
{
    private string? _skillKey;

    public override string SkillKey => _skillKey ??= $"{Key}_skill_{GetType().Name}";

    public int MaxCharges { get; init; } = 1;

    /// <summary>Seconds until one charge is back.</summary>
    public float ChargeCooldown { get; init; }

    /// <summary>Takes the charge when the skill ends, not when it starts.</summary>
    public bool TakeChargeOnComplete { get; init; }

    public bool TreatChargesAsCooldown { get; init; } = true;

    public int BreakPriority { get; init; }

    /// <summary>The button states that may use the skill.</summary>
    public ButtonState UseButtonTrigger { get; init; }

    /// <summary>The unit goes on moving meanwhile.</summary>
    public bool AllowRun { get; init; }

    public Vector2 UsageRange { get; set; }

    public SearchUnitConfig? SearchConfig { get; init; }

    public List<SearchUnitConfig> ExtraSearchConfigs { get; init; } = [];

    public virtual float AttackImpact => 1f;

    /// <summary>The skills that this one looks up in its unit's skill set and starts.</summary>
    public virtual IEnumerable<ActiveSkillModel> SubSkills => [];

    public abstract IActiveSkill CreateSkill(IUnit unit, Container container);
}
