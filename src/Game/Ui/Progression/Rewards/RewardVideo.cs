using Skyline.Engine.Previews;
using Skyline.Engine.Scenes;

namespace Skyline.Ui.Progression.Rewards;

/// <summary>Loops one preview clip or cycles through several; while there is none, a still takes the place of its frame.</summary>
public sealed class RewardVideo : Component
{
    private IReadOnlyList<ITemplate> _clips = [];
    private int _videoIndex;

    public required VideoPlayer Player { get; init; }

    public required SceneObject Frame { get; init; }

    public SceneObject? Still { get; set; }

    public void Play(ITemplate? clip) => PlayInTurn(clip is null ? [] : [clip]);

    /// <summary>Begins with the last clip and goes on with the first.</summary>
    public void PlayInTurn(IReadOnlyList<ITemplate> clips)
    {
        _clips = clips;
        _videoIndex = clips.Count - 1;
        Frame.IsActive = clips.Count > 0;
        Still?.IsActive = clips.Count == 0;
        Start();
    }

    protected override void OnCreated() => Player.LoopPointReached += PlayNext;

    private void PlayNext()
    {
        if (_clips.Count > 1)
        {
            _videoIndex = (_videoIndex + 1) % _clips.Count;
            Start();
        }
    }

    private void Start()
    {
        Player.Clip = _clips.ElementAtOrDefault(_videoIndex);
        Player.AutoPlay(still: null);
    }
}
