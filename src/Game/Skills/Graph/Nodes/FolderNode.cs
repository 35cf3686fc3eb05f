/*
 * Resolves ports across folder borders by their exposed names: GetNodeInsideFolder goes inward to
 * the node whose input carries the name, GetNodeOutsideFolder goes outward through the folder's
 * own output.
 */
using Skyline.Engine.Graphs;

namespace Skyline.Skills.Graph.Nodes;

/// <summary>Groups nodes. No walk ever stands on it: ports lead through it.</summary>
public sealed class FolderNode : NodeFolder
{
    public ISkillTaskNode? GetNodeInsideFolder(string inputPortName) =>
        Enter(Nodes.SelectMany(node => node.Ports)
            .FirstOrDefault(port => port.IsInput && ExposedName(port.Node, port.Name) == inputPortName));

    public ISkillTaskNode? GetNodeOutsideFolder(GraphNode nodeInCurrentFolder, string outputPortName)
    {
        var exposed = ExposedName(nodeInCurrentFolder, outputPortName);
        // An unconnected output passes the search on to the parent folder, with this folder as the
        // node; with no parent left the result is null.
        return FindOutput(exposed)?.Connection is { } port ? Enter(port) : (Folder as FolderNode)?.GetNodeOutsideFolder(this, exposed);
    }

    /// <summary>
    /// Nested folders are entered in turn until a port belongs to something other than a folder.
    /// </summary>
    private static ISkillTaskNode? Enter(NodePort? port) =>
        port?.Node is FolderNode folder ? folder.GetNodeInsideFolder(port.Name) : port?.Node as ISkillTaskNode;
}
