using Skyline.Metagame.Core.Info;

namespace Skyline.Missions.Phases;

/// <summary>Runs one mission. Callers await <see cref="Prepare"/>, subscribe, play, and finally await <see cref="Clear"/>.</summary>
public interface IMissionLoop
{
    /// <summary>Raised once per play, whether the mission was won or lost.</summary>
    event Action? OnComplete;

    MissionState State { get; }

    /// <summary>Unscaled time of the last <see cref="Play"/> or <see cref="RestartTimer"/>.</summary>
    float LevelStartTime { get; }

    MissionType MissionType { get; }

    /// <summary>The stages played so far, up to and including the first that has not succeeded.</summary>
    IReadOnlyList<StageAnalyticDetails> StagesInfo { get; }

    Task Prepare();

    Task Clear();

    void Play();

    /// <summary>Forces the mission to end as won.</summary>
    void Complete();

    void RestartTimer();

    /// <summary>Stops the running phase without ending the mission.</summary>
    void CompleteWithoutPostBattleScreen();
}
