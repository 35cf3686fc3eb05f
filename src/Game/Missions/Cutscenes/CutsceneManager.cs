/*
 * Owns at most one cutscene and takes it from Prepare through PlayCutscene to its destruction. A
 * timeline that stops by itself reaches CompleteCutscene, which destroys the cutscene, sets the
 * task's result to true and raises OnComplete. DestroyCutscene called from elsewhere cancels the
 * task and raises nothing.
 */
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Cameras;
using Skyline.Units.Creation;

namespace Skyline.Missions.Cutscenes;

/// <inheritdoc cref="ICutsceneManager"/>
public sealed class CutsceneManager(
    IGameObjectFactory gameObjectFactory, ICameraManager cameraManager, IAssetDatabase assetDatabase, Container container)
    : ICutsceneManager
{
    /// <summary>
    /// Set and cleared together with CutsceneObject; null means that nothing is loaded.
    /// </summary>
    private ICutscene? _cutscene;
    private TaskCompletionSource<bool>? _completion;
    private bool _cameraResetRequired;

    public event Action? OnComplete;

    public SceneObject? CutsceneObject { get; private set; }

    public void Prepare(GameObjectAssetId cutsceneId)
    {
        DestroyCutscene();
        var instance = gameObjectFactory.Instantiate(assetDatabase.GetGameObject(cutsceneId), injectDependencies: true);
        instance.IsActive = false;
        if (instance.Get<ICutscene>() is not { } cutscene)
        {
            // The fields are still unset here, so a failed load leaves the manager empty.
            instance.Destroy();
            throw new InvalidOperationException($"The template '{cutsceneId}' has no {nameof(ICutscene)}.");
        }

        CutsceneObject = instance;
        _cutscene = cutscene;
        cutscene.Prepare(container);
        cutscene.OnComplete += CompleteCutscene;
    }

    public Task<bool> PlayCutscene(bool cameraResetRequired)
    {
        var cutscene = _cutscene ?? throw new InvalidOperationException("No cutscene is prepared.");
        var completion = _completion = new TaskCompletionSource<bool>();
        _cameraResetRequired = cameraResetRequired;
        CutsceneObject!.IsActive = true;
        cameraManager.SetCamera(CameraType.CutsceneCamera);
        cutscene.Rebind();
        cutscene.Play();
        return completion.Task;
    }

    public void DestroyCutscene()
    {
        if (_cutscene is not { } cutscene)
        {
            return;
        }

        // The fields are emptied before the teardown, so a nested call returns at the check above.
        var (instance, completion) = (CutsceneObject!, _completion);
        CutsceneObject = null;
        _cutscene = null;
        _completion = null;
        // Comes before Clear, because stopping a running timeline raises this event and would pass
        // the interruption off as a natural end.
        cutscene.OnComplete -= CompleteCutscene;
        cutscene.Clear();
        instance.Destroy();
        completion?.TrySetCanceled();
    }

    private void CompleteCutscene()
    {
        if (_cameraResetRequired)
        {
            cameraManager.SetCamera(CameraType.Game);
        }

        // Destroyed first: whoever awaits the task may go on at once and prepare the next cutscene.
        var completion = _completion;
        // Taken out of the field so that DestroyCutscene does not cancel a task that is about to
        // succeed.
        _completion = null;
        DestroyCutscene();
        completion?.TrySetResult(true);
        OnComplete?.Invoke();
    }
}
