/*
 * Shows an effect on each hand and foot as long as the unit has the attribute for floating in the
 * air. SetUnit subscribes to attribute changes, and FollowUnit compares the attribute with
 * _isShown to create or return the effects only when it flips. Power and the four limb factors
 * outlive the effects, so they can be set at any time and take hold at the next showing.
 */
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Presentation.Animation;

/// <inheritdoc cref="IThrustersSystem"/>
public sealed class ThrustersSystem : Component, IThrustersSystem
{
    private const int Limbs = 4;

    /// <summary>
    /// Same order as _factors and the presets in Show: left hand, right hand, left foot, right
    /// foot. A null entry has no effect playing.
    /// </summary>
    private readonly EffectPoolableElement?[] _effects = new EffectPoolableElement?[Limbs];
    private readonly float[] _factors = [1f, 1f, 1f, 1f];
    private IUnit? _unit;
    private bool _isShown;

    public EffectPreset? LeftHandEffect { get; init; }

    public EffectPreset? RightHandEffect { get; init; }

    public EffectPreset? LeftFootEffect { get; init; }

    public EffectPreset? RightFootEffect { get; init; }

    public float Power
    {
        get;
        set
        {
            field = value;
            ApplyPower();
        }
    } = 1f;

    public float LeftHand { get => _factors[0]; set => SetFactor(0, value); }

    public float RightHand { get => _factors[1]; set => SetFactor(1, value); }

    public float LeftFoot { get => _factors[2]; set => SetFactor(2, value); }

    public float RightFoot { get => _factors[3]; set => SetFactor(3, value); }

    public void SetUnit(IUnit unit)
    {
        // Leaves the former unit first, or its changes would go on calling FollowUnit.
        _unit?.State.Attributes.OnAttributesChanged -= FollowUnit;
        _unit = unit;
        unit.State.Attributes.OnAttributesChanged += FollowUnit;
        // The unit may be floating already, and no change would announce that.
        FollowUnit();
    }

    protected override void OnDestroyed()
    {
        _unit?.State.Attributes.OnAttributesChanged -= FollowUnit;
        Hide();
    }

    private void FollowUnit()
    {
        var isHovering = UnitUtils.HasAttribute(_unit!, UnitAttributesUtility.FloatInAir);
        // Attribute changes of other kinds end here; without this check they would create the
        // effects again over the running ones.
        if (isHovering == _isShown)
        {
            return;
        }

        _isShown = isHovering;
        if (isHovering)
        {
            Show();
        }
        else
        {
            Hide();
        }
    }

    private void Show()
    {
        ReadOnlySpan<EffectPreset?> presets = [LeftHandEffect, RightHandEffect, LeftFootEffect, RightFootEffect];
        for (var limb = 0; limb < Limbs; limb++)
        {
            _effects[limb] = _unit!.Animator.CreateAndPlayEffect(presets[limb]);
        }

        // New effects don't know the power that was set while nothing was shown.
        ApplyPower();
    }

    private void Hide()
    {
        foreach (var effect in _effects)
        {
            // An effect may be gone before its thruster is, so only those that still exist go
            // back.
            if (effect.Exists())
            {
                effect.ReturnElement();
            }
        }

        Array.Clear(_effects);
    }

    private void SetFactor(int limb, float factor)
    {
        _factors[limb] = factor;
        ApplyPower();
    }

    private void ApplyPower()
    {
        for (var limb = 0; limb < Limbs; limb++)
        {
            // Both values multiply: a Power of 0.5 and a factor of 0.5 give 0.25.
            _effects[limb]?.SetPower(Power * _factors[limb]);
        }
    }
}
