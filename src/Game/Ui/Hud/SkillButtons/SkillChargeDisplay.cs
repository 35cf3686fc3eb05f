/*
 * Polls a skill's charges or cooldown once a frame and writes them to the view model, whose
 * bindings pass them on to the button. Each Start method first sends the starting numbers and then
 * runs one routine, which marks the cooldown as active and ends in ShowIdle. The getters are
 * called again on each frame, so a change in the skill's state shows while the routine runs.
 */
using System.Collections;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Hud.SkillButtons;

/// <summary>Shows a skill's cooldown or recharge on its button, frame by frame; a new display replaces the running one.</summary>
internal sealed class SkillChargeDisplay(SkillInputViewModel model)
{
    private readonly CoroutineContainer _routine = new();

    public SkillInputViewModel Model => model;

    public void StartActiveSkillCharging(Func<float> getCharges, int maxCharges, float chargeCooldown, bool treatChargesAsCooldown)
    {
        // Without a cooldown nothing starts, and whatever the button shows stays as it is.
        if (chargeCooldown > 0f)
        {
            model.SetStartData.Execute(getCharges(), maxCharges);
            _routine.Start(treatChargesAsCooldown ? CooldownRoutine(getCharges, chargeCooldown) : ChargingRoutine(getCharges, maxCharges));
        }
    }

    public void StartPassiveSkillCharging(Func<float> getCharges, Func<float> getCooldown, float chargeCooldown, bool isSkillEnabled)
    {
        if (chargeCooldown > 0f)
        {
            model.SetStartData.Execute(getCharges(), getCharges());
            _routine.Start(PassiveCooldownRoutine(getCharges, getCooldown, chargeCooldown, isSkillEnabled));
        }
    }

    /// <summary>
    /// Leaves the model with its last values; call ShowIdle afterwards to clear a half-finished
    /// cooldown.
    /// </summary>
    public void Stop() => _routine.Stop();

    public void ShowIdle(bool isActive)
    {
        model.IsActive.Value = isActive;
        model.IsActiveCooldown.Value = false;
    }

    private IEnumerator ChargingRoutine(Func<float> getCharges, int maxCharges)
    {
        model.IsActiveCooldown.Value = true;
        float charges;
        do
        {
            charges = getCharges();
            // One whole charge is enough to use the skill while the rest refill: 1.5 of 3 gives an
            // active button and a progress of 0.5.
            model.IsActive.Value = charges >= 1f;
            model.SetCharges.Execute(charges / maxCharges, maxCharges);
            yield return null;
        }
        while (charges < maxCharges);

        ShowIdle(isActive: true);
    }

    private IEnumerator CooldownRoutine(Func<float> getCharges, float chargeCooldown)
    {
        model.IsActive.Value = false;
        model.IsActiveCooldown.Value = true;
        // The fraction of the single charge is the progress: 0.25 with a cooldown of 8 makes
        // CooldownPanel show 6 seconds.
        for (var charges = getCharges(); charges < 1f; charges = getCharges())
        {
            model.SetCooldown.Execute(charges, chargeCooldown);
            yield return null;
        }

        ShowIdle(isActive: true);
    }

    private IEnumerator PassiveCooldownRoutine(Func<float> getCharges, Func<float> getCooldown, float chargeCooldown, bool isSkillEnabled)
    {
        model.IsActive.Value = false;
        model.IsActiveCooldown.Value = true;
        if (isSkillEnabled)
        {
            // getCooldown counts up, so 2 of 8 gives a progress of 0.25. A skill that is not
            // enabled skips this and goes straight to idle.
            for (var elapsed = getCooldown(); elapsed < chargeCooldown; elapsed = getCooldown())
            {
                model.SetCooldown.Execute(elapsed / chargeCooldown, chargeCooldown);
                yield return null;
            }

            model.SetStartData.Execute(getCharges(), getCooldown());
        }

        ShowIdle(isActive: true);
    }
}
