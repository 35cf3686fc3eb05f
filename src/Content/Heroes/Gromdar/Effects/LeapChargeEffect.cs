using Skyline.Engine.Core.Injection;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Input;
using Skyline.Services.Audio;
using Skyline.Units;

namespace Skyline.Content.Heroes.Gromdar.Effects;

/// <summary>Plays particles and a rising sound while the player charges a leap.</summary>
internal sealed class LeapChargeEffect(ParticleEffect particles) : Component
{
    private InputActionState? _jump;
    private IUnit? _unit;

    [Inject]
    public void Construct(IInputManager inputManager) => _jump = inputManager.States.GetActionState(SkillFamilies.Jump);

    protected override void OnFrame()
    {
        _unit ??= Object.GetInParents<IUnit>();
        if (_unit?.Team != UnitType.Player || _jump?.State != ButtonState.Hold)
        {
            particles.Stop();
        }
        else if (!particles.IsPlaying)
        {
            particles.Play();
            GlobalAudioPlayer.PlaySFXAtPosition(GromdarSounds.Inhale.Key, Object.Position);
        }
    }
}
