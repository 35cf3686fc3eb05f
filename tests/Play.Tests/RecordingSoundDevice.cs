using Skyline.Engine.Audio;

namespace Skyline.Play.Tests;

/// <summary>Records the names of started sounds, without their variant numbers.</summary>
internal sealed class RecordingSoundDevice : ISoundDevice
{
    public List<string> Heard { get; } = [];

    public void Start(SoundVoice voice) => Heard.Add(string.Concat(voice.Clip.Name.TakeWhile(char.IsLetter)));

    public void Update(SoundVoice voice)
    {
    }

    public void Stop(SoundVoice voice)
    {
    }
}
