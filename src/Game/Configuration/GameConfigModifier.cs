/*
 * Fetches the patch text from the remote data service and applies it to the shipped configuration.
 * Modify takes the cheapest way that fits: an empty patch returns the source, a patch of the
 * version alone sets that one property, and anything else goes through Transform, which patches
 * the serialized text and reads it back. IsRemote is true only if a patch was applied. Errors in
 * parsing, patching or checking are logged and end in an unpatched configuration with IsRemote
 * false.
 */
using Skyline.Configuration.Remote;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Validation;
using Skyline.Metagame.Core.Json;
using Skyline.Services.Reporting;
using Skyline.Storage;
using Skyline.Utilities;

namespace Skyline.Configuration;

/// <summary>Applies the remote patch to the game configuration; a broken patch is logged and changes nothing.</summary>
public sealed class GameConfigModifier : IGameConfigModifier
{
    private const string TransformKey = "config_transform_GameConfig";
    /// <summary>
    /// Parses to a transform without members, so Modify takes its IsEmpty branch and returns the
    /// source with IsRemote false.
    /// </summary>
    private const string EmptyTransform = "{}";

    private readonly IDataSerializer _dataSerializer;
    private readonly IRemoteDataService _remoteDataService;

    public GameConfigModifier(IDataSerializer dataSerializer, IRemoteDataService remoteDataService)
    {
        AssertUtils.NotNull(dataSerializer, nameof(dataSerializer));
        AssertUtils.NotNull(remoteDataService, nameof(remoteDataService));
        _dataSerializer = dataSerializer;
        _remoteDataService = remoteDataService;
    }

    public (GameConfig Config, bool IsRemote) Modify(GameConfig source)
    {
        AssertUtils.NotNull(source, nameof(source));

        var transform = GetTransform();
        TechFunnelLogger.WriteEvent("ModifyGameConfig.Begin");
        var result = Modify(source, transform);
        TechFunnelLogger.WriteEvent("ModifyGameConfig.End");
        return result;
    }

    private string GetTransform()
    {
        if (!_remoteDataService.IsInitialized)
        {
            Log.Error("The remote data service is not initialized. An empty transformation will be used.");
            return EmptyTransform;
        }

        if (!_remoteDataService.IsLoadingFinished)
        {
            // Only logs and goes on, so the patch comes from whatever the service holds at this
            // moment. With RemoteConfigDataService that may be values activated before the current
            // fetch.
            Log.Error("The game configuration is read before the remote data is loaded, which can't change it any more.");
        }

        var transform = _remoteDataService.GetData(TransformKey);
        if (string.IsNullOrEmpty(transform))
        {
            Log.Info("The remote data does not contains transformation for GameConfig. An empty transformation will be used.");
            return EmptyTransform;
        }

        return transform;
    }

    private (GameConfig Config, bool IsRemote) Modify(GameConfig source, string transform)
    {
        JsonTransform parsed;
        try
        {
            parsed = JsonTransform.Parse(transform);
        }
        catch (Exception error)
        {
            Log.Error(
                "An error has occurred while parsing transformation. A source GameConfig will be used. "
                + $"Transformation: {SecretMembers.Blank(transform)} Error: {error.Message}");
            return (source, false);
        }

        if (parsed.IsEmpty)
        {
            return (source, false);
        }

        // A patch like {"Version": "7"} has one member and ends here, without a serialization
        // round trip. With a second member beside it OnlyValueOf returns null, and the whole patch
        // goes through Transform.
        if (parsed.OnlyValueOf(nameof(GameConfig.Version)) is { } version)
        {
            // Changes the caller's object in place and returns that same instance, unlike
            // Transform, which returns a new one.
            source.Version = version;
            return (source, true);
        }

        return Transform(source, parsed, transform);
    }

    private (GameConfig Config, bool IsRemote) Transform(GameConfig source, JsonTransform parsed, string transform)
    {
        // Taken before the try block because the fallback in the catch needs it too; an error in
        // serializing itself therefore reaches the caller.
        var sourceText = _dataSerializer.Serialize(source);
        try
        {
            var transformed = _dataSerializer.Deserialize<GameConfig>(parsed.Apply(sourceText));
            // Must stay inside the try block, so that a patch that deserializes well but fails the
            // check is dropped like a broken one.
            GameConfigCheck.ThrowIfFaulty(transformed);
            return (transformed, true);
        }
        catch (Exception error)
        {
            Log.Error(
                "An error has occurred while modifying GameConfig. A source GameConfig will be used. "
                + $"Transformation: {SecretMembers.Blank(transform)} Error: {error.Message}");
            // The fallback is rebuilt from the unpatched text, so the caller gets a new object
            // with the source's values, not the source itself.
            return (_dataSerializer.Deserialize<GameConfig>(sourceText), false);
        }
    }
}
