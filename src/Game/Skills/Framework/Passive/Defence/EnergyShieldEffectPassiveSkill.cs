using System.Collections;
using Skyline.Engine.Core;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Framework.Passive.Defence;

/// <summary>A glow that fades in over a unit; it has no other effect.</summary>
public sealed class EnergyShieldEffectPassiveSkill(EnergyShieldEffectPassiveSkillModel model, IUnit unit)
    : CameraEffectAbstractPassiveSkill<EnergyShieldEffectPassiveSkillModel>(model, unit, model.Material)
{
    private const string EffectColor = "_Color";

    private readonly CoroutineContainer _effectRoutine = new();

    protected override void EnableOnUnit()
    {
        ActivateEffect();
        _effectRoutine.Start(Appear());
    }

    protected override void DisableOnUnit()
    {
        _effectRoutine.Stop();
        DisableEffect();
    }

    private IEnumerator Appear()
    {
        Material.Values.Set(EffectColor, Model.Color);
        for (var t = 0f; t < Model.AppearDuration; t += Runtime.Current.Clock.FrameTime)
        {
            Material.Values.Set(EffectVisibility, Model.AppearIntensity.Evaluate(t / Model.AppearDuration));
            yield return null;
        }
    }
}
