/*
 * Adds reading, writing, filling and checking to the manifest types as extension members.
 * LoadFromJSON separates a missing list from a damaged one, and LoadOrEmpty builds on it, logging
 * such faults and returning an empty manifest. AddFiles records name, MD5 and size, and
 * CheckFileIntegrity compares a file on disk with the recorded hash and size.
 */
using static Veltrane.Model.ZVCPatchInfo;

namespace Veltrane.Client;

/// <summary>Manifests as files, and the files that they list.</summary>
public static class PatchInfoFiles
{
    extension(ZVCPatchInfo)
    {
        /// <summary>A missing file is an empty manifest; a damaged one raises an exception.</summary>
        public static ZVCPatchInfo LoadFromJSON(string path)
        {
            if (!ZVCPatchUtility.IsFileExists(path))
            {
                return new ZVCPatchInfo();
            }

            Log.Debug("[LoadFromJSON] " + path);
            // Ordinary file and access errors pass through unchanged. EndOfStreamException is an
            // IOException too, but here it means a list cut short, so it becomes
            // InvalidDataException like any other fault.
            try
            {
                using var file = ZVCPatchUtility.Open(path);
                return Read(file);
            }
            catch (Exception fault) when (fault is not (IOException or UnauthorizedAccessException) or EndOfStreamException)
            {
                throw new InvalidDataException($"The list of files in {path} is damaged: {fault.Message}", fault);
            }
        }

        /// <summary>For the program's own notes, which must never keep it from starting.</summary>
        public static ZVCPatchInfo LoadOrEmpty(string path)
        {
            try
            {
                return ZVCPatchInfo.LoadFromJSON(path);
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or InvalidDataException)
            {
                Log.Error(fault.Message);
                return new ZVCPatchInfo();
            }
        }
    }

    extension(ZVCPatchInfo info)
    {
        public void SaveAsJSON(string path, string fileName) => WholeFile.Write(Path.Combine(path, fileName), info.Write);

        // A missing file or a name already listed raises an exception; entries added before it
        // stay.
        public void AddFiles(IEnumerable<string> FilesToAdd, string basePath)
        {
            foreach (var name in FilesToAdd)
            {
                var path = ZVCPatchUtility.PathBelow(basePath, name);
                if (!ZVCPatchUtility.IsFileExists(path))
                {
                    throw new FileNotFoundException($"file {path} Not Found, Something Wrong");
                }

                info.m_dicPatchInfo.Add(name, new PatchFileInfo(name, ZVCPatchUtility.CalculateMD5(path), ZVCPatchUtility.FileSize(path)));
            }
        }
    }

    extension(PatchFileInfo file)
    {
        // The hash comes first, so ERROR_SIZE means a matching hash with a different size. A
        // shortened file is normally reported as ERROR_HASH.
        public eFileIntergityStatus CheckFileIntegrity(string fullPath) =>
            !ZVCPatchUtility.CheckIntegrity(fullPath, file.Hash) ? eFileIntergityStatus.ERROR_HASH
            : !ZVCPatchUtility.CheckSize(fullPath, file.Size) ? eFileIntergityStatus.ERROR_SIZE
            : eFileIntergityStatus.OK;
    }
}
