using Microsoft.Extensions.FileProviders;

namespace Lanterns.Server;

/// <summary>Serves the files of one folder, and none outside it.</summary>
internal sealed class FileShelf(string folder, Tricks tricks)
{
    private PhysicalFileProvider? files;

    public async Task Answer(HttpContext context, string path)
    {
        // The content may be baked after the server was started.
        files ??= Directory.Exists(folder) ? new(Path.GetFullPath(folder)) : null;

        // Clients write a space as "+" in most languages.
        IFileInfo? file = files?.GetFileInfo(path);
        if (file is { Exists: false })
        {
            file = files?.GetFileInfo(path.Replace('+', ' '));
        }
        Trick? trick = tricks.Next(Path.GetFileName(path));
        if (await tricks.Play(context, trick))
        {
            return;
        }
        if (file is not { Exists: true, IsDirectory: false } || trick?.Kind == TrickKind.Refuse)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        long length = trick?.Kind == TrickKind.Garble ? file.Length / 2 : file.Length;
        context.Response.ContentType = "application/octet-stream";
        context.Response.ContentLength = length;
        await context.Response.SendFileAsync(file, 0, length, context.RequestAborted);
    }
}
