using System.Numerics;
using Skyline.Engine.Audio;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Audio;

public sealed class SoundTests : GameTest
{
    private sealed class Device : ISoundDevice
    {
        public List<SoundVoice> Heard { get; } = [];

        public void Start(SoundVoice voice) => Heard.Add(voice);

        public void Update(SoundVoice voice) => Assert.Contains(voice, Heard);

        public void Stop(SoundVoice voice) => Assert.True(Heard.Remove(voice));
    }

    private readonly Device _device = new();
    private readonly SoundClip _clip = new("half a second", 1, () => new float[SoundClip.SampleRate / 2]);

    public SoundTests() => Game.Audio.Device = _device;

    [Fact]
    public void Many_sounds_at_once_are_no_quieter_than_one_and_leave_room_for_each_other()
    {
        const float Peak = 0.8f;
        var blow = new SoundClip("blow", 1, static () => [.. Enumerable.Repeat(Peak, SoundClip.SampleRate)]);
        var music = MakeSource();
        music.IsLooping = true;
        music.Play();
        foreach (var (count, most) in new[] { (6, 1.3f), (2, 1.9f) })
        {
            for (var i = 0; i < count; i++)
            {
                var source = MakeSource();
                source.Clip = blow;
                source.Play();
            }

            Frames(1, 0.02f);
            Assert.InRange(_device.Heard[1..].Sum(static voice => voice.Volume * voice.Volume), 1f, 2f);
            Assert.InRange(_device.Heard[1..].Sum(static voice => voice.Volume * Peak), 1f, most);
        }

        Assert.Equal(1f, _device.Heard[0].Volume);
        Assert.All(_device.Heard, static voice => Assert.True(voice.Volume > 0.05f));
    }

    [Fact]
    public void A_long_clip_repeats_a_part_rather_than_wait_for_the_next()
    {
        var music = new SoundClip("music", 1, [static () => [0f, 0.5f], static () => [1f, -1f]]);
        short[] Play()
        {
            var samples = new short[5];
            Assert.Equal(1, music.Read(0, samples));
            return samples;
        }

        Assert.Equal([0, 16384, 0, 16384, 0], Play());
        music.Generate();
        Assert.Equal([0, 16384, 32767, -32767, 0], Play());
    }

    [Fact]
    public void Plays_a_clip_to_its_end_in_real_time_after_its_delay()
    {
        Game.Clock.TimeScale = 0f;
        var source = MakeSource();
        source.Pitch = 2f;
        source.Play(delay: 0.15f);

        Frames(1, 0.1f);
        Assert.True(source.IsPlaying);
        Assert.Empty(_device.Heard);

        Frames(1, 0.1f);
        var voice = Assert.Single(_device.Heard);
        Assert.Equal((_clip, false), (voice.Clip, voice.HasFinished));

        Frames(3, 0.1f);
        Assert.True(voice.HasFinished);
        Assert.False(source.IsPlaying);
        Assert.Empty(_device.Heard);
    }

    [Fact]
    public void Without_a_device_all_plays_on_unheard_until_there_is_one()
    {
        using var log = new LogLines();
        Game.Audio.Device = null;
        var source = MakeSource();
        var loop = MakeSource();
        loop.IsLooping = true;
        source.Play();
        loop.Play();
        Frames(8, 0.1f);
        Assert.False(source.IsPlaying);

        source.Play();
        Frames(1, 0.1f);
        Game.Audio.Device = _device;
        Frames(1, 0.1f);
        Assert.True(Assert.Single(_device.Heard).IsLooping);
        Assert.Empty(log);
    }

    [Fact]
    public void The_ninth_source_of_one_clip_ends_the_oldest()
    {
        var sources = Enumerable.Range(0, 9).Select(_ => MakeSource()).ToList();
        sources.ForEach(source => source.Play());
        Frames(1, 0.1f);

        Assert.Equal(sources[1..], sources.Where(source => source.IsPlaying));
        Assert.Equal(8, _device.Heard.Count);
    }

    [Theory]
    [InlineData(0f, false, 0.5f)]
    [InlineData(-20f, false, 0.05f)]
    [InlineData(SoundGroup.Silence, false, 0f)]
    [InlineData(0f, true, 0f)]
    public void Volume_combines_source_group_gain_and_mute(float gain, bool isMuted, float expected)
    {
        var source = MakeSource();
        source.Volume = 0.5f;
        source.IsMuted = isMuted;
        source.Group = Game.Audio.Group("effects");
        source.Play();
        Game.Audio.Group("effects").Gain = gain;
        Frames(1, 0.1f);

        Assert.Equal(expected, Assert.Single(_device.Heard).Volume, 1e-4f);
    }

    [Fact]
    public void A_spatial_source_is_panned_and_attenuated()
    {
        Game.Cameras.Output.Rotation = Quaternion.CreateFromYawPitchRoll(MathF.PI / 2f, 0f, 0f);
        var near = MakeSource(new Vector3(0f, 0f, -2f));
        var far = MakeSource(new Vector3(0f, 0f, 20f));
        near.Play();
        far.Play();
        Frames(1, 0.1f);

        Assert.Equal([1f, -1f], _device.Heard.Select(voice => MathF.Round(voice.Pan, 3)));
        Assert.Equal(1f, _device.Heard[0].Volume);
        Assert.InRange(_device.Heard[1].Volume, 0.01f, 0.2f);
    }

    [Fact]
    public void Out_of_earshot_a_loop_waits_to_be_heard_and_a_short_sound_is_missed()
    {
        var loop = MakeSource(new Vector3(0f, 0f, 100f));
        loop.IsLooping = true;
        var shot = MakeSource(new Vector3(0f, 0f, 100f));
        loop.Play();
        shot.Play();
        Frames(1, 0.1f);
        Assert.Empty(_device.Heard);

        Game.Cameras.Output.Position = new Vector3(0f, 0f, 90f);
        Frames(1, 0.1f);
        Assert.True(Assert.Single(_device.Heard).IsLooping);

        Game.Cameras.Output.Position = Vector3.Zero;
        Frames(1, 0.1f);
        Assert.Empty(_device.Heard);
        Assert.True(loop.IsPlaying);
    }

    [Fact]
    public void Doppler_shifts_the_pitch()
    {
        var source = MakeSource(new Vector3(0f, 0f, 20f));
        source.Spatial = source.Spatial! with { Doppler = 1f };
        source.Play();
        Frames(1, 0.1f);
        source.Object.Position -= Vector3.UnitZ * 3f;
        Frames(1, 0.1f);

        Assert.Equal(343f / 313f, Assert.Single(_device.Heard).Pitch, 1e-3f);
    }

    [Fact]
    public void Ends_with_its_object()
    {
        var source = MakeSource();
        source.Play();
        Frames(1, 0.1f);
        source.Object.IsActive = false;

        Assert.False(source.IsPlaying);
        Assert.Empty(_device.Heard);
        source.Play();
        Assert.False(source.IsPlaying);
    }

    private SoundSource MakeSource(Vector3? position = null)
    {
        var source = Game.Scenes.Add(new SceneObject("source")).Add<SoundSource>();
        source.Clip = _clip;
        source.Spatial = position is null ? null : new SpatialSettings(3f, 50f);
        source.Object.Position = position ?? Vector3.Zero;
        return source;
    }
}
