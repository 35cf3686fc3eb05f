using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Clips;
using Skyline.Services.Audio;

namespace Skyline.Content.Ui.Kit;

/// <summary>Plays the sounds that the events of its object's clips name.</summary>
public sealed class ClipSounds : Component
{
    private ISoundsManager _sounds = null!;

    [Inject]
    public void Construct(ISoundsManager sounds) => _sounds = sounds;

    protected override void OnCreated() => Object.Require<UiAnimator>().EventRaised += _sounds.Play;
}
